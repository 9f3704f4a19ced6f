/**
 * Environment variables for native builds that run in Node. `startPhone` redirects requests from this API URL to the
 * local server.
 */
export const PHONE_BUILD_ENV = {
  EXPO_PUBLIC_API_PORT: '4000', // marks a build for a local API, which doesn't require the other variables
  EXPO_PUBLIC_API_URL: 'http://api.test/',
  EXPO_PUBLIC_CRASH_REPORT_URL: 'http://key@reports.test/1',
  EXPO_PUBLIC_PUSH_PROJECT_ID: '00000000-0000-4000-8000-000000000000',
};
