export const EMAIL_REGEX = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** A website as people type it. The host may have letters such as "å". */
export const URL_REGEX = /^(?:https?:\/\/)?(?:[a-z\d\u00c0-\u024f-]+\.)+[a-z]{2,}(?::\d+)?(?:\/.*)?$/i;
