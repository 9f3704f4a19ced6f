const { join } = require('node:path');
const [, phoneProject] = require('../../jest.config.js').projects;

// Set by `scripts/draw.ts`.
const { phones } = JSON.parse(process.env.DRAW);

/** This configuration uses Jest to render screens with the files for each system, not to run tests. */
module.exports = {
  reporters: [join(__dirname, 'reporter.js')],
  projects: phones.map((device) => ({
    ...phoneProject,
    rootDir: join(__dirname, '../..'),
    displayName: device.system, // only the system, because Jest transforms all files again when its configuration changes
    preset: `jest-expo/${device.system}`,
    testEnvironment: '<rootDir>/scripts/draw/environment.js',
    testMatch: ['<rootDir>/scripts/draw/drawScreens.ts'],
    setupFiles: [
      '<rootDir>/scripts/draw/clock.js',
      'react-native-gesture-handler/jestSetup',
      '<rootDir>/scripts/jest-setup.js',
      '<rootDir>/scripts/draw/nativeSide.js',
    ],
    transform: {
      ...Object.fromEntries(Object.entries(phoneProject.transform).filter(([files]) => !files.includes('png'))),
      '\\.mjs$': phoneProject.transform['\\.[jt]sx?$'],
      '\\.(png|ttf)$': '<rootDir>/scripts/draw/assetPath.js',
    },
    // The chart libraries are published only as ES modules.
    transformIgnorePatterns: phoneProject.transformIgnorePatterns.map((files) =>
      files.replace('(.pnpm|', '(.pnpm|d3-|internmap|'),
    ),
  })),
};
