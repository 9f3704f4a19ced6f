import {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PickScorePrices,
} from '@/constants/analysis';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PickScoresPreferences } from '@/records/analysis';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { hasTypeOf, isOneOf, hasPartialTypeOf } from '@/utils/typeChecks';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './impactPlayersPrefSlice';
import { setMatchupsFilters } from './matchupsPrefSlice';
import { setPickScoresPreferences } from './pickScorePrefSlice';

export const restoreImpactPlayersTournament = restoreFromStorage(
  AsyncStorageKeys.ImpactPlayersDefaultTournament,
  setImpactPlayersSelectedTournament,
  hasTypeOf(''),
);
export const restoreImpactPlayersFilters = restoreFromStorage(
  AsyncStorageKeys.ImpactPlayersPreferences,
  setImpactPlayersFilters,
  hasTypeOf(DEFAULT_IMPACT_PLAYERS_FILTERS),
);
export const restoreMatchupsFilters = restoreFromStorage(
  AsyncStorageKeys.MatchupsPreferences,
  setMatchupsFilters,
  hasTypeOf(DEFAULT_MATCHUPS_FILTERS),
);
export const restorePickScoresPreferences = restoreFromStorage(
  AsyncStorageKeys.PickScoresPreferences,
  (stored: Partial<PickScoresPreferences>) =>
    setPickScoresPreferences({ ...DEFAULT_PICK_SCORES_PREFERENCES, ...stored }),
  hasPartialTypeOf({ ...DEFAULT_PICK_SCORES_PREFERENCES, priceDisplayed: isOneOf(PickScorePrices) }),
);
