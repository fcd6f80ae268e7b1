// Browsers on phones can vibrate; the others ignore the call.
async function vibrate(pattern: number | number[]): Promise<void> {
  navigator.vibrate?.(pattern);
}

export const haptics = {
  lightImpact: () => vibrate(10),
  mediumImpact: () => vibrate(20),
  success: () => vibrate([15, 60, 15]),
};
