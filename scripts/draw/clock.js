// Sets the clock to the date of the test data. The clock keeps running, because animations would never end otherwise.
const { TEST_NOW } = require('../../src/testing/testNow');

const RealDate = Date;
const offset = TEST_NOW - RealDate.now();
globalThis.Date = class extends RealDate {
  constructor(...args) {
    super(...(args.length ? args : [RealDate.now() + offset]));
  }
  static now() {
    return RealDate.now() + offset;
  }
};
