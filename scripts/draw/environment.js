const { loadYoga } = require('yoga-layout/load');
const Phone = require('../jest-env.js');

/** The layout engine is an ES module, which Jest's own `require` doesn't load. */
module.exports = class extends Phone {
  async setup() {
    await super.setup();
    this.global.yoga = await loadYoga();
  }
};
