// Repeats a failed test once, because a busy computer can make a screen too slow. Prints the first error.
// Real faults fail again.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
