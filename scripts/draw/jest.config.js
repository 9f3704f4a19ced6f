const { join } = require('node:path');
const [, phone] = require('../../jest.config.js').projects;

// `scripts/draw.ts` says what to draw.
const { phones } = JSON.parse(process.env.DRAW);

/** Jest runs the phones' own files and components. It checks nothing here. */
module.exports = {
  reporters: [join(__dirname, 'reporter.js')],
  projects: phones.map((one) => ({
    ...phone,
    rootDir: join(__dirname, '../..'),
    displayName: one.system, // what is drawn stays out of here: with another configuration Jest transforms all files anew
    preset: `jest-expo/${one.system}`,
    testEnvironment: '<rootDir>/scripts/draw/environment.js',
    testMatch: ['<rootDir>/scripts/draw/drawScreens.ts'],
    setupFiles: [
      '<rootDir>/scripts/draw/clock.js',
      'react-native-gesture-handler/jestSetup',
      '<rootDir>/scripts/jest-setup.js',
      '<rootDir>/scripts/draw/nativeSide.js',
    ],
    transform: {
      ...Object.fromEntries(Object.entries(phone.transform).filter(([files]) => !files.includes('png'))),
      '\\.mjs$': phone.transform['\\.[jt]sx?$'],
      '\\.(png|ttf)$': '<rootDir>/scripts/draw/assetPath.js',
    },
    // Libraries of graphs come as ES modules alone.
    transformIgnorePatterns: phone.transformIgnorePatterns.map((files) =>
      files.replace('(.pnpm|', '(.pnpm|d3-|internmap|'),
    ),
  })),
};
