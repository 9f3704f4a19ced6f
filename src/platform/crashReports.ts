import type { ComponentType } from 'react';
import { config } from './config';
import { getUpdateTags, type RunningUpdate } from './getUpdateTags';

// Must use `process.env` directly, so that builds without a URL don't include the library.
const sentry = process.env.EXPO_PUBLIC_CRASH_REPORT_URL
  ? (require('@sentry/react-native') as typeof import('@sentry/react-native'))
  : undefined;

/** Tracks which screens the user opens, once the navigation container is registered. */
export const routingInstrumentation = sentry?.reactNavigationIntegration();
export type RoutingInstrumentation = typeof routingInstrumentation;

export const startCrashReports = (environment: string) => {
  if (!sentry || !routingInstrumentation) return;
  sentry.init({
    dsn: config.crashReportUrl,
    environment,
    enableAppHangTracking: true,
    appHangTimeoutInterval: 10,
    enableAutoSessionTracking: true,
    sessionTrackingIntervalMillis: 10_000,
    enableWatchdogTerminationTracking: false,
    tracesSampleRate: 0.001,
    integrations: [routingInstrumentation],
  });
  sentry.setTags(getUpdateTags(require('expo-updates') as RunningUpdate, config.buildDashboardUrl));
};

/** Lets the service report errors that are thrown in the component tree. */
export const withCrashReports = (Root: ComponentType): ComponentType => sentry?.wrap(Root) ?? Root;

/** Reports an error that didn't crash the app. */
export const reportError = (error: unknown) => {
  sentry?.captureException(error);
};

/** Sets the user who is named in crash reports, or `null` after sign-out. */
export const setReportedUser = (user: { email?: string; username: string } | null) => {
  sentry?.setUser(user);
};
