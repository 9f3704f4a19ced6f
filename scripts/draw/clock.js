// It is the day of the tests' world. Time goes on: animations would not end otherwise.
const { TEST_NOW } = require('../../src/testing/testNow');

const RealDate = Date;
const ahead = TEST_NOW - RealDate.now();
globalThis.Date = class extends RealDate {
  constructor(...parts) {
    super(...(parts.length ? parts : [RealDate.now() + ahead]));
  }
  static now() {
    return RealDate.now() + ahead;
  }
};
