import type { ComponentType } from 'react';
import { config } from './config';
import { updateTags, type RunningUpdate } from './updateTags';

// Written out, so that builds without an address leave the library out.
const service = process.env.EXPO_PUBLIC_CRASH_REPORT_URL
  ? (require('@sentry/react-native') as typeof import('@sentry/react-native'))
  : undefined;

/** Follows the manager from screen to screen, once the navigation container is registered. */
export const routingInstrumentation = service?.reactNavigationIntegration();
export type RoutingInstrumentation = typeof routingInstrumentation;

export const startCrashReports = (environment: string) => {
  if (!service || !routingInstrumentation) return;
  service.init({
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
  service.setTags(updateTags(require('expo-updates') as RunningUpdate, config.buildDashboard));
};

/** Lets the service see what the root component's tree throws. */
export const withCrashReports = (Root: ComponentType): ComponentType => service?.wrap(Root) ?? Root;

/** Tells the crash-reporting service of a failure that the app survived. */
export const reportError = (error: unknown) => {
  service?.captureException(error);
};

/** Whom reports come from; null after a sign-out. */
export const setReportedUser = (user: { email?: string; username: string } | null) => {
  service?.setUser(user);
};
