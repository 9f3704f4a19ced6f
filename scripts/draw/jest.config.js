const { join } = require('node:path');
const [, phoneProject] = require('../../jest.config.js').projects;

// Phones to render the screens for, as passed by `scripts/draw.ts`.
const { phones } = JSON.parse(process.env.DRAW);

/** Uses Jest to render screens with each system's platform-specific files, not to run tests. */
module.exports = {
  reporters: [join(__dirname, 'reporter.js')],
  projects: phones.map((device) => ({
    ...phoneProject,
    rootDir: join(__dirname, '../..'),
    displayName: device.system, // the system alone, because Jest transforms all files again whenever this name changes
    preset: `jest-expo/${device.system}`,
    testEnvironment: '<rootDir>/scripts/draw/environment.js',
    testMatch: ['<rootDir>/scripts/draw/drawScreens.ts'],
    setupFiles: [
      '<rootDir>/scripts/draw/clock.js',
      'react-native-gesture-handler/jestSetup',
      '<rootDir>/scripts/jest/setup.js',
      '<rootDir>/scripts/draw/nativeSide.js',
    ],
    transform: {
      ...Object.fromEntries(
        Object.entries(phoneProject.transform).filter(([filePattern]) => !filePattern.includes('png')),
      ),
      '\\.mjs$': phoneProject.transform['\\.[jt]sx?$'],
      '\\.(png|ttf)$': '<rootDir>/scripts/draw/assetPath.js',
    },
    // Also transforms the chart libraries, because their main entry points are ES modules.
    transformIgnorePatterns: phoneProject.transformIgnorePatterns.map((filePattern) =>
      filePattern.replace('(.pnpm|', '(.pnpm|d3-|internmap|'),
    ),
  })),
};
