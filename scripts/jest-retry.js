// Where machines are shared, a test that fails is tried once more; `npm test` names it all the same, with the reason.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
