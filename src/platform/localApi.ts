import Constants from 'expo-constants';

/** Returns the URL of the local API, which runs on the computer that serves the app. */
export const getLocalApiUrl = (): string => {
  const host = Constants.expoConfig?.hostUri?.split(':')[0];
  return `http://${host}:${process.env.EXPO_PUBLIC_API_PORT}/`;
};
