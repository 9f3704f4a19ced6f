import type { UnknownAction } from '@reduxjs/toolkit';
import {
  DEFAULT_MATCHUPS_FILTERS,
  IMPACT_PLAYERS_DISPLAYED_BATCH,
  PERFORMERS_BATCH_SIZE,
  type PickScorePrices,
} from '@/constants/analysis';
import type { Currencies } from '@/constants/currencies';
import type { PlayerPositionsOptions } from '@/constants/positions';
import { AsyncStorageKeys, setAsyncStorageKey } from '@/platform/asyncStorage';
import type {
  ImpactPlayerRecord,
  ImpactPlayersFilters,
  MatchupsFilters,
  PickScoresPreferences,
} from '@/records/analysis';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectGameweekCenterEligibleCompetitions } from '@/store/leagues/selectors';
import type { AppThunk } from '@/store/store';
import { reportMissingExchangeRates } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { shouldRefetchStandings } from '@/utils/gameweeks';
import { getPageStartAround } from '@/utils/replacePage';
import {
  resetGameweekPerformersIds,
  setRefreshingPlayers,
  setUserPlayersLeague,
  setUserPlayersPosition,
  toggleU23Only,
  toggleUserPlayersOnly,
} from './gameweekPerformersSlice';
import { setImpactPlayersFilters, setImpactPlayersSelectedTournament } from './impactPlayersPrefSlice';
import {
  selectImpactPlayerFilters,
  selectImpactPlayersForTournament,
  selectImpactPlayersSelectedTournamentShortId,
} from './impactPlayersSelectors';
import { clearImpactPlayers } from './impactPlayersSlice';
import { setMatchupsFilters, setMatchupsSelectedEligibleCompetition } from './matchupsPrefSlice';
import {
  selectMatchupAllEligibleCompetitionsEnabled,
  selectMatchupSelectedEligibleCompetitions,
  selectMatchupsFilters,
} from './matchupsSelectors';
import {
  debouncedGetPickScores,
  fetchGameweekPerformers,
  fetchImpactPlayersForCompetition,
  fetchMatchupsForLeague,
} from './operations';
import { clearMatchups, clearPickScore } from './operationTypes';
import {
  setPickScoresCurrency,
  setPickScoreSelectedEligibleCompetition,
  setPickScoresPreferences,
} from './pickScorePrefSlice';
import { selectPickScoresFilters, selectPickScoresPreferences } from './pickScoresSelectors';

// User actions and automatic updates on the gameweek analysis pages.

// Performers

/** Changes a filter, then clears and refetches the list. Meanwhile, no rows for the old filter are shown. */
const changePerformersFilter =
  (filterAction: UnknownAction): AppThunk<void> =>
  (dispatch) => {
    dispatch(filterAction);
    dispatch(resetGameweekPerformersIds());
    void dispatch(fetchGameweekPerformers());
  };
export const setPerformersLeague = (league: string) => changePerformersFilter(setUserPlayersLeague(league));
export const setPerformersPosition = (position: PlayerPositionsOptions) =>
  changePerformersFilter(setUserPlayersPosition(position));
export const togglePerformersU23Only = () => changePerformersFilter(toggleU23Only());
export const toggleOwnPerformersOnly = () => changePerformersFilter(toggleUserPlayersOnly());

/**
 * Fetches the top performers of the selected gameweek if they are missing or may be outdated. Does nothing if the user
 * has scrolled down a list of several pages, because a refetch would remove the later pages.
 */
export const fetchPerformersIfOutdated =
  (isAtTop: () => boolean): AppThunk<unknown> =>
  (dispatch, getState) => {
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    const { receivedAt, loading } = getState().gameweekPerformers;
    const canReplaceList = () => {
      const { nextPageStatus, userPlayersOnly, gameweekPerformersIds: ids } = getState().gameweekPerformers;
      return nextPageStatus !== 'pending' && (userPlayersOnly || ids.length <= PERFORMERS_BATCH_SIZE || isAtTop());
    };
    const isRefetchDue = gameweek && !loading && canReplaceList() && shouldRefetchStandings(gameweek, receivedAt);
    return isRefetchDue ? dispatch(fetchGameweekPerformers(receivedAt ? { canReplaceList } : undefined)) : undefined;
  };

export const refreshPerformers = (): AppThunk => async (dispatch) => {
  dispatch(setRefreshingPlayers(true));
  await dispatch(fetchGameweekPerformers());
  dispatch(setRefreshingPlayers(false));
};

// Impact players

/** Selects a tournament and refetches its impact players. Until they arrive, rows from an earlier visit are shown. */
export const updateImpactPlayerTournament =
  (shortId: string): AppThunk<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.ImpactPlayersDefaultTournament, shortId);
    dispatch(setImpactPlayersSelectedTournament(shortId));
    void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId, fromStart: true }));
  };

/**
 * Fetches the selected tournament's impact players if they are missing or may be outdated. If several pages are loaded
 * and the user has scrolled down or is searching by name, only the page around the visible player is refetched.
 */
export const fetchImpactPlayersIfOutdated =
  (isAtTop: () => boolean, getVisiblePlayer?: () => ImpactPlayerRecord | undefined): AppThunk<unknown> =>
  (dispatch, getState) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const divisionId = selectImpactPlayersSelectedTournamentShortId(state);
    const { status, receivedAt } = state.impactPlayers;
    if (!gameweek || status === 'pending') return undefined;
    // After a gameweek change, it's unknown whether the cached rows are complete, so start from the first page.
    if (status === 'idle') return dispatch(fetchImpactPlayersForCompetition({ divisionId, fromStart: true }));
    const canReplaceList = () => {
      const hasSinglePage = selectImpactPlayersForTournament(getState()).length <= IMPACT_PLAYERS_DISPLAYED_BATCH;
      return hasSinglePage || (isAtTop() && !getState().impactPlayersPref.searchByNameInput);
    };
    const canReplaceAll = canReplaceList();
    const visiblePlayer = canReplaceAll ? undefined : getVisiblePlayer?.();
    if (!canReplaceAll && !visiblePlayer) return undefined;
    const fetchedAt = visiblePlayer ? visiblePlayer.receivedAt : receivedAt[gameweek.Id + divisionId];
    if (!shouldRefetchStandings(gameweek, fetchedAt)) return undefined;
    const start =
      visiblePlayer &&
      getPageStartAround(
        selectImpactPlayersForTournament(state).indexOf(visiblePlayer),
        IMPACT_PLAYERS_DISPLAYED_BATCH,
      );
    const refresh = fetchedAt ? { canReplaceList, start } : undefined;
    return dispatch(fetchImpactPlayersForCompetition({ divisionId, fromStart: true, refresh }));
  };

/** Clears the list and fetches its first page. Call this after the filters or the sort order change. */
export const reloadImpactPlayersForTournament =
  (shortId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(clearImpactPlayers());
    void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId }));
  };

export const updateImpactPlayerFilters =
  (changes: Partial<ImpactPlayersFilters>): AppThunk<void> =>
  (dispatch, getState) => {
    const filters = { ...selectImpactPlayerFilters(getState()), ...changes };
    dispatch(setImpactPlayersFilters(filters));
    void setAsyncStorageKey(AsyncStorageKeys.ImpactPlayersPreferences, filters);
  };

// Match-ups

const saveMatchupsFilters =
  (filters: MatchupsFilters): AppThunk<void> =>
  (dispatch) => {
    dispatch(setMatchupsFilters(filters));
    void setAsyncStorageKey(AsyncStorageKeys.MatchupsPreferences, filters);
  };
/** Sets `myPlayerOnly` and toggles the first position of `footballPositions`. Omitted filters stay as they are. */
export const updateMatchupsFilters =
  ({ myPlayerOnly, footballPositions: [position] = [] }: Partial<MatchupsFilters>): AppThunk<void> =>
  (dispatch, getState) => {
    const filters = selectMatchupsFilters(getState());
    const footballPositions = position
      ? getNewValuesOnPressItem(filters.footballPositions, position)
      : filters.footballPositions;
    dispatch(saveMatchupsFilters({ myPlayerOnly: myPlayerOnly ?? filters.myPlayerOnly, footballPositions }));
  };
export const resetMatchupsFilters = () => saveMatchupsFilters(DEFAULT_MATCHUPS_FILTERS);

const changeMatchupCompetitions =
  (competitionIds: string[]): AppThunk<void> =>
  (dispatch) => {
    dispatch(setMatchupsSelectedEligibleCompetition(competitionIds));
    dispatch(clearMatchups());
    void dispatch(fetchMatchupsForLeague({}));
  };
export const updateMatchupEligibleCompetitions =
  (competitionId: string): AppThunk<void> =>
  (dispatch, getState) => {
    const selectedIds = selectMatchupSelectedEligibleCompetitions(getState());
    dispatch(changeMatchupCompetitions(getNewValuesOnPressItem(selectedIds, competitionId)));
  };
export const toggleMatchupSelectAllEligibleCompetitions = (): AppThunk<void> => (dispatch, getState) => {
  const state = getState();
  const allIds = selectGameweekCenterEligibleCompetitions(state).map(({ value }) => value);
  dispatch(changeMatchupCompetitions(selectMatchupAllEligibleCompetitionsEnabled(state) ? [] : allIds));
};

// Pick scores

/** Clears the list, then refetches it once the user stops changing filters. */
export const reloadPickScores = (): AppThunk<void> => (dispatch) => {
  dispatch(clearPickScore());
  dispatch(debouncedGetPickScores());
};

export const updatePickScoreEligibleCompetitions =
  (competitionId: string): AppThunk<void> =>
  (dispatch) => {
    dispatch(setPickScoreSelectedEligibleCompetition([competitionId]));
    dispatch(reloadPickScores());
  };

/** Changes and persists the preferences. If this affects which rows are listed, call `reloadPickScores` afterwards. */
export const updatePickScoresPreferences =
  (changes: Partial<PickScoresPreferences>): AppThunk<void> =>
  (dispatch, getState) => {
    const preferences = { ...selectPickScoresPreferences(getState()), ...changes };
    dispatch(setPickScoresPreferences(preferences));
    void setAsyncStorageKey(AsyncStorageKeys.PickScoresPreferences, preferences);
  };

/**
 * Changes which price is shown. Only the filter for this price applies, so the list is reloaded if a price filter is
 * on.
 */
export const updatePickScoresDisplayedPrice =
  (priceDisplayed: PickScorePrices): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(updatePickScoresPreferences({ priceDisplayed }));
    const { floorPriceFilter, latestPriceFilter } = selectPickScoresFilters(getState());
    if (floorPriceFilter || latestPriceFilter) dispatch(reloadPickScores());
  };
/** Converts the price filters to another currency. They still match the same players, so nothing is refetched. */
export const updatePickScoresCurrency =
  (currency: Currencies): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(setPickScoresCurrency({ currency, priceInfo: selectPriceInfo(getState()) }));
    if (selectPickScoresPreferences(getState()).localCurrency !== currency)
      return dispatch(reportMissingExchangeRates());
    dispatch(updatePickScoresPreferences({})); // Persists the new currency.
  };
