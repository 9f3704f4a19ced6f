import type { UnknownAction } from '@reduxjs/toolkit';
import {
  DEFAULT_IMPACT_PLAYERS_FILTERS,
  DEFAULT_MATCHUPS_FILTERS,
  DEFAULT_PICK_SCORES_PREFERENCES,
  PickScorePrices,
} from '@/constants/analysis';
import { LocalThemes } from '@/constants/filters';
import { DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS } from '@/constants/gameweekRewards';
import { ORDERED_DEFAULT_GAME_PREFERENCES } from '@/constants/gameweeks';
import { LineupsSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { AsyncStorageKeys, getAsyncStorageKey } from '@/platform/asyncStorage';
import type { PickScoresPreferences } from '@/records/analysis';
import { hasPartialTypeOf, hasTypeOf, isOneOf } from '@/utils/typeChecks';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './analysis/impactPlayersPrefSlice';
import { setMatchupsFilters } from './analysis/matchupsPrefSlice';
import { setPickScoresPreferences } from './analysis/pickScorePrefSlice';
import { gamesPreferencesUpdated } from './games/gamesSlice';
import {
  setGameweekCenterRewardsFilters,
  setGameweekCenterRewardsSelectedTournamentShortId,
} from './gameweekRewards/rewardsPrefSlice';
import { fullGameweeksReceived } from './gameweeks/fullGameweeksSlice';
import { getAllGameweeksFromAsyncStorage } from './gameweeks/gameweekCache';
import { setLastVersionModalUpdateShown } from './gameweeks/landingPageUISlice';
import { LINEUP_BUILDER_PREFERENCES } from './lineupBuilder/defaults';
import { updateLineupBuilderPreferences } from './lineupBuilder/lineupBuilderSlice';
import { setBaseballLineupsSortOrder, setBasketballLineupsSortOrder } from './results/americanLineupsScreenSlices';
import { setFootballLineupsSortOrder } from './results/footballLineupsResultsScreenSlice';
import { setLeaderboardsSelectedTournament, setLeaderboardsShowDetails } from './results/leaderboardsSlice';
import { setSelectedManagerWatchlistId } from './results/managersSlice';
import { DEFAULT_PLAYERS_RANKINGS_FILTERS, playersRankings } from './scouting/playersRankings';
import type { AppThunk } from './store';
import { profileLoaded } from './user/operationTypes';
import { selectPriceInfo } from './utils/selectors';
import { setSplashScreenDismissed, setTheme, storeHydrationCompleted } from './utils/utilsSlice';

/**
 * Restores a value that an earlier run of the app stored under a key. If the value is missing or `isValid` rejects it,
 * the store stays unchanged. `typeChecks.ts` contains suitable checks.
 */
const restoreFromStorage =
  <Value>(
    key: AsyncStorageKeys,
    createAction: (value: Value) => UnknownAction | AppThunk<void>,
    isValid: (value: unknown) => boolean,
  ): AppThunk =>
  async (dispatch) => {
    const value = await getAsyncStorageKey<Value>(key);
    if (value !== null && isValid(value)) dispatch(createAction(value));
  };

const restoreGameweeks: AppThunk = async (dispatch) => {
  dispatch(fullGameweeksReceived(await getAllGameweeksFromAsyncStorage()));
};
const restorePickScoresPreferences = (stored: Partial<PickScoresPreferences>) =>
  setPickScoresPreferences({ ...DEFAULT_PICK_SCORES_PREFERENCES, ...stored });

/** Restores all stored preferences, one after the other, and the gameweeks of the last run. */
const RESTORE_STEPS = [
  restoreFromStorage(AsyncStorageKeys.Theme, setTheme, isOneOf(LocalThemes)),
  restoreGameweeks,
  restoreFromStorage(
    AsyncStorageKeys.FootballLineupsSortOrder,
    setFootballLineupsSortOrder,
    isOneOf(LineupsSortOrders),
  ),
  restoreFromStorage(
    AsyncStorageKeys.BasketballLineupsSortOrder,
    setBasketballLineupsSortOrder,
    isOneOf(LineupsSortOrders),
  ),
  restoreFromStorage(
    AsyncStorageKeys.BaseballLineupsSortOrder,
    setBaseballLineupsSortOrder,
    isOneOf(LineupsSortOrders),
  ),
  restoreFromStorage(
    AsyncStorageKeys.GameweekCenterRewardsDefaultTournament,
    setGameweekCenterRewardsSelectedTournamentShortId,
    hasTypeOf(''),
  ),
  restoreFromStorage(
    AsyncStorageKeys.GameweekCenterRewardsPreferences,
    setGameweekCenterRewardsFilters,
    hasTypeOf(DEFAULT_GAMEWEEK_CENTER_REWARDS_FILTERS),
  ),
  restoreFromStorage(
    AsyncStorageKeys.ImpactPlayersDefaultTournament,
    setImpactPlayersSelectedTournament,
    hasTypeOf(''),
  ),
  restoreFromStorage(
    AsyncStorageKeys.ImpactPlayersPreferences,
    setImpactPlayersFilters,
    hasTypeOf(DEFAULT_IMPACT_PLAYERS_FILTERS),
  ),
  restoreFromStorage(AsyncStorageKeys.MatchupsPreferences, setMatchupsFilters, hasTypeOf(DEFAULT_MATCHUPS_FILTERS)),
  restoreFromStorage(
    AsyncStorageKeys.PickScoresPreferences,
    restorePickScoresPreferences,
    hasPartialTypeOf({ ...DEFAULT_PICK_SCORES_PREFERENCES, priceDisplayed: isOneOf(PickScorePrices) }),
  ),
  restoreFromStorage(AsyncStorageKeys.LeaderboardDefaultTournament, setLeaderboardsSelectedTournament, hasTypeOf('')),
  restoreFromStorage(AsyncStorageKeys.LeaderboardsShowDetails, setLeaderboardsShowDetails, hasTypeOf(false)),
  restoreFromStorage(AsyncStorageKeys.ManagerDefaultWatchList, setSelectedManagerWatchlistId, hasTypeOf('')),
  restoreFromStorage(
    AsyncStorageKeys.GamesPreferences,
    gamesPreferencesUpdated,
    hasPartialTypeOf(ORDERED_DEFAULT_GAME_PREFERENCES),
  ),
  restoreFromStorage(
    AsyncStorageKeys.LineupBuilderPreferences,
    updateLineupBuilderPreferences,
    hasPartialTypeOf(LINEUP_BUILDER_PREFERENCES), // only those that the user has changed are stored
  ),
  restoreFromStorage(
    AsyncStorageKeys.PlayersRankingFilters,
    playersRankings.set,
    hasPartialTypeOf({ ...DEFAULT_PLAYERS_RANKINGS_FILTERS, sport: isOneOf(Sports) }),
  ),
  restoreFromStorage(AsyncStorageKeys.LastVersionModalUpdateShown, setLastVersionModalUpdateShown, hasTypeOf('')),
];

/** Restores the preferences and gameweeks stored on the device before the first screen is shown. */
export const hydrateCache = (): AppThunk => async (dispatch, getState) => {
  // iOS may destroy the window but keep the process alive, so the splash screen is shown again.
  dispatch(setSplashScreenDismissed(false));
  for (const step of RESTORE_STEPS) await dispatch(step);
  // The profile sets some preferences. If it arrived first, the stored ones have just replaced them.
  const { mainCurrency, scarcity, vexaloId } = getState().user;
  if (vexaloId) dispatch(profileLoaded({ mainCurrency, priceInfo: selectPriceInfo(getState()), scarcity }));
  dispatch(storeHydrationCompleted());
};
