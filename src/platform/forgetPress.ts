/** For gestures that have taken over a finger: on a phone, the button on which it began knows already. */
export function forgetPress(): void {}
