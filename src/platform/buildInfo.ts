import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { channel, isEmbeddedLaunch, runtimeVersion, updateId } from 'expo-updates';

export const buildInfo = {
  version: nativeApplicationVersion,
  buildNumber: nativeBuildVersion,
  /** Updates only reach builds with the same runtime version. */
  runtimeVersion: runtimeVersion ?? '',
  /** Release channel from which the app receives its updates. */
  channel,
  /** Id of the over-the-air update that is running. `null` if the app runs the version that it was built with. */
  updateId: isEmbeddedLaunch ? null : updateId,
};
