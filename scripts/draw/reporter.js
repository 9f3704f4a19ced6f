/** Prints only the errors. Each screen's result is printed when it has been rendered. */
module.exports = class {
  onTestResult(_, { failureMessage }) {
    if (failureMessage) console.log(failureMessage);
  }
};
