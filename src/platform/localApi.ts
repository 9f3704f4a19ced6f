import Constants from 'expo-constants';

/** The local API runs on the machine that sent the app. */
export const localApiUrl = (): string => {
  const machine = Constants.expoConfig?.hostUri?.split(':')[0];
  return `http://${machine}:${process.env.EXPO_PUBLIC_API_PORT}/`;
};
