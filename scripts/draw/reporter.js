/** Prints only errors, because `drawScreens.ts` already prints each screen's result. */
module.exports = class {
  onTestResult(_, { failureMessage }) {
    if (failureMessage) console.log(failureMessage);
  }
};
