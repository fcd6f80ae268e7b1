// Runs a failed test once more, at once, and logs its first errors.
jest.retryTimes(1, { logErrorsBeforeRetry: true, retryImmediately: true });
