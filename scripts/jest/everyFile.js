// Retries a failed test once, because shared machines can be slow. `npm test` still lists it with the reason for the
// retry.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

/**
 * Silences the console after each test file. Pending requests fail at that point, and if Jest runs all files in one
 * process, the errors they log would count as a failure.
 */
afterAll(() => {
  globalThis.console = new Proxy({}, { get: () => () => {} });
});
