import type { ComponentType } from 'react';

// Nothing is reported on web. Errors only appear in the browser's console.
export type RoutingInstrumentation = { registerNavigationContainer: (container: unknown) => void } | undefined;
export const routingInstrumentation: RoutingInstrumentation = undefined;
export const startCrashReports = (_environment: string) => {};
export const withCrashReports = (Root: ComponentType) => Root;
export const reportError = (_error: unknown) => {};
export const setReportedUser = (_user: { email?: string; username: string } | null) => {};
