import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isPartOf } from '@/utils/isLike';
import { LINEUP_BUILDER_PREFERENCES } from './defaults';
import { updateLineupBuilderPreferences } from './lineupBuilderSlice';

/** Only the preferences that the user has changed are stored, so the stored object may lack some of them. */
export const restoreLineupBuilderPreferences = restoreFromStorage(
  AsyncStorageKeys.LineupBuilderPreferences,
  updateLineupBuilderPreferences,
  isPartOf(LINEUP_BUILDER_PREFERENCES),
);
