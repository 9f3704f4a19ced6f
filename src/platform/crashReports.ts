// Written out, so that builds without an address leave the library out.
const service = process.env.EXPO_PUBLIC_CRASH_REPORT_URL
  ? (require('@sentry/react-native') as typeof import('@sentry/react-native'))
  : undefined;

/** Tells the crash-reporting service of a failure that the app survived. */
export const reportError = (error: unknown) => {
  service?.captureException(error);
};
