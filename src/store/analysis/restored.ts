import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './impactPlayersPrefSlice';
import { setMatchupsFilters } from './matchupsPrefSlice';
import { setPickScoresPreferences } from './pickScorePrefSlice';

export const restoreImpactPlayersTournament = restored(
  AsyncStorageKeys.ImpactPlayersDefaultTournament,
  setImpactPlayersSelectedTournament,
);
export const restoreImpactPlayersFilters = restored(AsyncStorageKeys.ImpactPlayersPreferences, setImpactPlayersFilters);
export const restoreMatchupsFilters = restored(AsyncStorageKeys.MatchupsPreferences, setMatchupsFilters);
export const restorePickScoresPreferences = restored(AsyncStorageKeys.PickScoresPreferences, setPickScoresPreferences);
