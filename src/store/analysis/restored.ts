import {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
} from '@/constants/analysis';
import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { isLike } from '@/utils/isLike';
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
  setPickScoresPreferences,
  isLike(DEFAULT_PICK_SCORES_PREFERENCES),
);
