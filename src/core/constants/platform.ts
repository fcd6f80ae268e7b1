/**
 * The same in the browser, and asked by nobody: what the phone has and a browser lacks is chosen by file, in `platform/`.
 */
export const isAndroid: boolean = true;
export const isIOS: boolean = false;
export const isWeb: boolean = false;

/** Shows what fans pay for. */
export const canUseCustomerPayments: boolean = true;
