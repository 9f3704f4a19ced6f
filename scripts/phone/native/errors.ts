/** What has gone wrong. */
export const errors: string[] = [];
export const tell = (error: unknown) => {
  const { message, stack, componentStack = '' } = Object(error) as Error & { componentStack?: string };
  errors.push(`${stack ?? message ?? String(error)}${componentStack}`);
};
