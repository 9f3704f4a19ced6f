/** Errors that the app has thrown or reported. */
export const errors: string[] = [];
export const recordError = (error: unknown) => {
  const { message, stack, componentStack = '' } = Object(error) as Error & { componentStack?: string };
  errors.push(`${stack ?? message ?? String(error)}${componentStack}`);
};
