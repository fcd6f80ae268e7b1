/** Browsers turn no page that is one among others. */
export async function lockOrientation(): Promise<void> {}
