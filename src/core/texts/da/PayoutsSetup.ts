/**
 * An empty section that contributes no Danish payout setup texts.
 */
export const PayoutsSetup = {};
