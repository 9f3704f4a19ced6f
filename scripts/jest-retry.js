// Where machines are shared, a test that fails is tried once more; `npm test` names it all the same.
if (process.env.CI) jest.retryTimes(1);
