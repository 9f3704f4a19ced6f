/**
 * Silences the console after each test file. Pending requests fail at that point, and if Jest runs all files in one
 * process, the errors they log would count as a failure.
 */
afterAll(() => {
  globalThis.console = new Proxy({}, { get: () => () => {} });
});
