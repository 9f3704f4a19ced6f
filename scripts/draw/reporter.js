/** Each drawing says for itself what is to be said; what could not be drawn is said here. */
module.exports = class {
  onTestResult(_, { failureMessage }) {
    if (failureMessage) console.log(failureMessage);
  }
};
