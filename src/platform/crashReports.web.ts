import type { ComponentType } from 'react';

// The service watches phones. In a browser everything stands in the console.
export type RoutingInstrumentation = { registerNavigationContainer: (container: unknown) => void } | undefined;
export const routingInstrumentation: RoutingInstrumentation = undefined;
export const startCrashReports = (_environment: string) => {};
export const withCrashReports = (Root: ComponentType) => Root;
export const reportError = (_error: unknown) => {};
export const setReportedUser = (_user: { email?: string; username: string } | null) => {};
