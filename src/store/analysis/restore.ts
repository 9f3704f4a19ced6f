import {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PickScorePrices,
} from '@/constants/analysis';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PickScoresPreferences } from '@/records/analysis';
import { restoreFromStorage } from '@/store/restoreFromStorage';
import { isLike, isOneOf, isPartOf } from '@/utils/isLike';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './impactPlayersPrefSlice';
import { setMatchupsFilters } from './matchupsPrefSlice';
import { setPickScoresPreferences } from './pickScorePrefSlice';

export const restoreImpactPlayersTournament = restoreFromStorage(
  AsyncStorageKeys.ImpactPlayersDefaultTournament,
  setImpactPlayersSelectedTournament,
  isLike(''),
);
export const restoreImpactPlayersFilters = restoreFromStorage(
  AsyncStorageKeys.ImpactPlayersPreferences,
  setImpactPlayersFilters,
  isLike(DEFAULT_IMPACT_PLAYERS_FILTERS),
);
export const restoreMatchupsFilters = restoreFromStorage(
  AsyncStorageKeys.MatchupsPreferences,
  setMatchupsFilters,
  isLike(DEFAULT_MATCHUPS_FILTERS),
);
export const restorePickScoresPreferences = restoreFromStorage(
  AsyncStorageKeys.PickScoresPreferences,
  (stored: Partial<PickScoresPreferences>) =>
    setPickScoresPreferences({ ...DEFAULT_PICK_SCORES_PREFERENCES, ...stored }),
  isPartOf({ ...DEFAULT_PICK_SCORES_PREFERENCES, priceDisplayed: isOneOf(PickScorePrices) }),
);
