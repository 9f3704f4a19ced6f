import type { ComponentType } from 'react';
import { config } from './config';
import { getUpdateTags, type RunningUpdate } from './getUpdateTags';

// Reads `process.env` directly instead of `config`, so that builds without a URL don't include the library.
const sentry = process.env.EXPO_PUBLIC_CRASH_REPORT_URL
  ? (require('@sentry/react-native') as typeof import('@sentry/react-native'))
  : undefined;

/** Tracks which screens the user opens, once the navigation container is registered. */
export const routingInstrumentation = sentry?.reactNavigationIntegration();
export type RoutingInstrumentation = typeof routingInstrumentation;

export const startCrashReporting = (environment: string) => {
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

/** Adds the user's touches to crash reports and measures how long the app takes to start. */
export const withCrashReporting = (Root: ComponentType): ComponentType => sentry?.wrap(Root) ?? Root;

/** Reports an error that didn't crash the app. */
export const reportError = (error: unknown) => {
  sentry?.captureException(error);
};

/** Sets the user whose name and email are added to crash reports. `null` after sign-out. */
export const setCrashReportUser = (user: { email?: string; username: string } | null) => {
  sentry?.setUser(user);
};
