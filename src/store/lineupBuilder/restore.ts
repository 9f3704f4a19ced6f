import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { hasPartialTypeOf } from '@/utils/typeChecks';
import { LINEUP_BUILDER_PREFERENCES } from './defaults';
import { updateLineupBuilderPreferences } from './lineupBuilderSlice';

/**
 * Restores the preferences from storage. The stored object may lack some of them, because it only contains the ones
 * that the user has changed.
 */
export const restoreLineupBuilderPreferences = restoreFromStorage(
  AsyncStorageKeys.LineupBuilderPreferences,
  updateLineupBuilderPreferences,
  hasPartialTypeOf(LINEUP_BUILDER_PREFERENCES),
);
