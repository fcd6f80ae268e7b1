/**
 * An empty section that contributes no Danish message setup texts.
 */
export const MessagesSetup = {};
