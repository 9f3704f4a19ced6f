import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike } from '@/utils/isLike';
import { LINEUP_BUILDER_PREFERENCES } from './defaults';
import { updateLineupBuilderPreferences } from './lineupBuilderSlice';

/** Only those are kept that the manager has ever changed. */
export const restoreLineupBuilderPreferences = restored(
  AsyncStorageKeys.LineupBuilderPreferences,
  updateLineupBuilderPreferences,
  (kept) =>
    isLike({})(kept) && isLike(LINEUP_BUILDER_PREFERENCES)({ ...LINEUP_BUILDER_PREFERENCES, ...(kept as object) }),
);
