/** Returns the URL of the local API, which runs on the page's host. During development, it has a port of its own. */
export const getLocalApiUrl = (): string => {
  const port = process.env.EXPO_PUBLIC_API_PORT;
  return port ? `http://${window.location.hostname}:${port}/` : `${window.location.origin}/`;
};
