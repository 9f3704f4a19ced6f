/** What the phone says of the code that it runs: built into the app, or an update that came over the air. */
export interface RunningUpdate {
  updateId: string | null;
  isEmbeddedLaunch: boolean;
  manifest: {
    metadata?: { updateGroup?: unknown };
    extra?: { expoClient?: { owner?: string; slug?: string } };
  };
}

/** Tells crash reports apart by update. `dashboard` is the build service's web address, ending in "/". */
export const updateTags = ({ updateId, isEmbeddedLaunch, manifest }: RunningUpdate, dashboard: string) => {
  const { updateGroup } = manifest.metadata ?? {};
  const group = typeof updateGroup === 'string' ? updateGroup : undefined;
  const { owner = '[account]', slug = '[project]' } = manifest.extra?.expoClient ?? {};
  const builtIn = isEmbeddedLaunch ? 'not applicable for embedded updates' : undefined;
  return {
    'expo-update-id': updateId,
    'expo-is-embedded-update': isEmbeddedLaunch,
    'expo-update-group-id': group,
    'expo-update-debug-url': group ? `${dashboard}accounts/${owner}/projects/${slug}/updates/${group}` : builtIn,
  };
};
