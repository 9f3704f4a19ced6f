import Constants from 'expo-constants';

const version = Constants.expoConfig?.version;

/** On web, there is only one version and no over-the-air updates. */
export const buildInfo = {
  version,
  buildNumber: version,
  runtimeVersion: version,
  channel: null as string | null,
  updateId: null as string | null,
};
