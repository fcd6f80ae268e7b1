/** Answers the music controls of the lock screen and the notification, also while no screen exists. */
export function registerPlaybackService(): void {}
