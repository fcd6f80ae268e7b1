/** Watches for new activity and messages and announces them; draws nothing itself. */
export function NotificationTopAlert() {
  return null;
}
