// Retries a failed test once, because shared machines can be slow. `npm test` still lists it with the reason for the
// retry.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
