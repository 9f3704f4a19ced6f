/** What phone builds are given that run without a phone: `startPhone` answers at this address. */
export const FOR_PHONES = {
  EXPO_PUBLIC_API_PORT: '4000', // without it they would need all values
  EXPO_PUBLIC_API_URL: 'http://api.test/',
  EXPO_PUBLIC_CRASH_REPORT_URL: 'http://key@reports.test/1',
  EXPO_PUBLIC_PUSH_PROJECT_ID: '00000000-0000-4000-8000-000000000000',
};
