import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { channel, isEmbeddedLaunch, runtimeVersion, updateId } from 'expo-updates';

/** What the phone says of the build that runs. */
export const buildInfo = {
  version: nativeApplicationVersion,
  buildNumber: nativeBuildVersion,
  /** Builds of the same one take the same updates. */
  runtimeVersion: runtimeVersion ?? '',
  /** Where it gets updates from. */
  channel,
  /** The update that came over the air and runs now; null for what was built into the app. */
  updateId: isEmbeddedLaunch ? null : updateId,
};
