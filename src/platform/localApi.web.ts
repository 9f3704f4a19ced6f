/** The local API runs where the page came from, on a port of its own while developing. */
export const localApiUrl = (): string => {
  const port = process.env.EXPO_PUBLIC_API_PORT;
  return port ? `http://${window.location.hostname}:${port}/` : `${window.location.origin}/`;
};
