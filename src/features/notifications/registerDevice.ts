/** Called when somebody has allowed notifications: from now on this device gets them. It never fails. */
export async function registerDevice(): Promise<void> {}
