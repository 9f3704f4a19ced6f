import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isPartOf } from '@/utils/isLike';
import { LINEUP_BUILDER_PREFERENCES } from './defaults';
import { updateLineupBuilderPreferences } from './lineupBuilderSlice';

/** Only what the manager has ever changed is kept. */
export const restoreLineupBuilderPreferences = restored(
  AsyncStorageKeys.LineupBuilderPreferences,
  updateLineupBuilderPreferences,
  isPartOf(LINEUP_BUILDER_PREFERENCES),
);
