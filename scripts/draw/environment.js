const { loadYoga } = require('yoga-layout/load');
const Phone = require('../jest-env.js');

/** The layout engine is an ES module, which Jest's own `require` doesn't load. */
module.exports = class extends Phone {
  constructor(config, context) {
    super(config, context);
    const { phones, ...rest } = JSON.parse(process.env.DRAW);
    const { name } = config.projectConfig.displayName;
    this.global.drawing = { ...rest, phone: phones.find(({ system }) => system === name) };
  }

  async setup() {
    await super.setup();
    this.global.yoga = await loadYoga();
  }
};
