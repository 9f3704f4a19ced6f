/**
 * The code that the app is running, as reported by `expo-updates`. It was either built into the app or received as an
 * over-the-air update.
 */
export interface RunningUpdate {
  updateId: string | null;
  isEmbeddedLaunch: boolean;
  manifest: {
    metadata?: { updateGroup?: unknown };
    extra?: { expoClient?: { owner?: string; slug?: string } };
  };
}

/** Returns tags that identify the running update in crash reports. `dashboardUrl` must end with "/". */
export const getUpdateTags = ({ updateId, isEmbeddedLaunch, manifest }: RunningUpdate, dashboardUrl: string) => {
  const { updateGroup } = manifest.metadata ?? {};
  const groupId = typeof updateGroup === 'string' ? updateGroup : undefined;
  const { owner = '[account]', slug = '[project]' } = manifest.extra?.expoClient ?? {};
  const debugUrlPlaceholder = isEmbeddedLaunch ? 'not applicable for embedded updates' : undefined;
  return {
    'expo-update-id': updateId,
    'expo-is-embedded-update': isEmbeddedLaunch,
    'expo-update-group-id': groupId,
    'expo-update-debug-url': groupId
      ? `${dashboardUrl}accounts/${owner}/projects/${slug}/updates/${groupId}`
      : debugUrlPlaceholder,
  };
};
