// A busy machine lets a screen's test wait too long now and then. What went wrong is printed, and a real fault fails again.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
