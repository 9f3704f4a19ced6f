import {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PickScorePrices,
} from '@/constants/analysis';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PickScoresPreferences } from '@/records/analysis';
import { restored } from '@/store/restored';
import { isLike, isOneOf, isPartOf } from '@/utils/isLike';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './impactPlayersPrefSlice';
import { setMatchupsFilters } from './matchupsPrefSlice';
import { setPickScoresPreferences } from './pickScorePrefSlice';

export const restoreImpactPlayersTournament = restored(
  AsyncStorageKeys.ImpactPlayersDefaultTournament,
  setImpactPlayersSelectedTournament,
  isLike(''),
);
export const restoreImpactPlayersFilters = restored(
  AsyncStorageKeys.ImpactPlayersPreferences,
  setImpactPlayersFilters,
  isLike(DEFAULT_IMPACT_PLAYERS_FILTERS),
);
export const restoreMatchupsFilters = restored(
  AsyncStorageKeys.MatchupsPreferences,
  setMatchupsFilters,
  isLike(DEFAULT_MATCHUPS_FILTERS),
);
export const restorePickScoresPreferences = restored(
  AsyncStorageKeys.PickScoresPreferences,
  (kept: Partial<PickScoresPreferences>) => setPickScoresPreferences({ ...DEFAULT_PICK_SCORES_PREFERENCES, ...kept }),
  isPartOf({ ...DEFAULT_PICK_SCORES_PREFERENCES, priceDisplayed: isOneOf(PickScorePrices) }),
);
