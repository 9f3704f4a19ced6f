import Constants from 'expo-constants';

const version = Constants.expoConfig?.version;

/** A browser has one version of everything, and takes no updates. */
export const buildInfo = {
  version,
  buildNumber: version,
  runtimeVersion: version,
  channel: null as string | null,
  updateId: null as string | null,
};
