const { loadYoga } = require('yoga-layout/load');
const ReactNativeEnvironment = require('../jest/environment.js');

/** Loads the layout engine here, because it is an ES module, which Jest's `require` can't load. */
module.exports = class extends ReactNativeEnvironment {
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
