import type { ComponentType } from 'react';

// Nothing is reported on web.
export type RoutingInstrumentation = { registerNavigationContainer: (container: unknown) => void } | undefined;
export const routingInstrumentation: RoutingInstrumentation = undefined;
export const startCrashReporting = (_environment: string) => {};
export const withCrashReporting = (Root: ComponentType) => Root;
export const reportError = (_error: unknown) => {};
export const setCrashReportUser = (_user: { email?: string; username: string } | null) => {};
