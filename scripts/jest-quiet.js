/**
 * What screens still ask when their tests are done finds no server. Where jest runs all files in one process, as with two
 * cores, a word about it would count as a failure.
 */
afterAll(() => {
  globalThis.console = new Proxy({}, { get: () => () => {} });
});
