/** A device that gets somebody's push notifications. */
export interface PushDevice {
  /** The token that the push service knows it by. */
  id: string;
  /** Whoever has saved it last. */
  userId: string;
  platform: string;
}
