/** Starts the app anew when another window of the same browser has changed this entry. */
export function followOtherWindows(key: string): void {
  window.addEventListener('storage', (event) => {
    if (event.key !== key || event.newValue === event.oldValue) return;
    // All windows share the storage: what this one still holds must not get there any more.
    Storage.prototype.setItem = () => {};
    Storage.prototype.removeItem = () => {};
    window.location.reload();
  });
}
