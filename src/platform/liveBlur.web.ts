export const canBlurLive = true;
