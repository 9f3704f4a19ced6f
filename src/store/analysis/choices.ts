import type { UnknownAction } from '@reduxjs/toolkit';
import {
  DEFAULT_MATCHUPS_FILTERS,
  IMPACT_PLAYERS_DISPLAYED_BATCH,
  PERFORMERS_BATCH,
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
import type { PlainOperation } from '@/store/store';
import { missRates } from '@/store/utils/operations';
import { selectPriceInfo } from '@/store/utils/selectors';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { areStandingsOld } from '@/utils/gameweeks';
import { getPageAround } from '@/utils/withNewerRows';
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

// What the manager chooses on the pages of the gameweek's analyses, each choice with the load that it asks for.

// Performers

/** Rows that other filters have found must not stay for an answer to these. */
const filterPerformers =
  (change: UnknownAction): PlainOperation<void> =>
  (dispatch) => {
    dispatch(change);
    dispatch(resetGameweekPerformersIds());
    void dispatch(fetchGameweekPerformers());
  };
export const setPerformersLeague = (league: string) => filterPerformers(setUserPlayersLeague(league));
export const setPerformersPosition = (position: PlayerPositionsOptions) =>
  filterPerformers(setUserPlayersPosition(position));
export const switchPerformersU23Only = () => filterPerformers(toggleU23Only());
export const switchPerformersOfUserOnly = () => filterPerformers(toggleUserPlayersOnly());

/**
 * Asks for the list of the selected gameweek unless it is there, and nothing can have changed since. Whoever has scrolled
 * for more players keeps them, and his place.
 */
export const updatePerformers =
  (isAtTop: () => boolean): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const gameweek = selectGameweekCenterSelectedGameWeek(getState());
    const { answeredAt, loading } = getState().gameweekPerformers;
    const mayReplace = () => {
      const { more, userPlayersOnly, gameweekPerformersIds: ids } = getState().gameweekPerformers;
      return more !== 'awaited' && (userPlayersOnly || ids.length <= PERFORMERS_BATCH || isAtTop());
    };
    const isDue = gameweek && !loading && mayReplace() && areStandingsOld(gameweek, answeredAt);
    return isDue ? dispatch(fetchGameweekPerformers(answeredAt ? { mayReplace } : undefined)) : undefined;
  };

export const refreshPerformers = (): PlainOperation => async (dispatch) => {
  dispatch(setRefreshingPlayers(true));
  await dispatch(fetchGameweekPerformers());
  dispatch(setRefreshingPlayers(false));
};

// Impact players

/** A tournament that was looked at before shows its rows at once, until they come anew. */
export const updateImpactPlayerTournament =
  (shortId: string): PlainOperation<void> =>
  (dispatch) => {
    void setAsyncStorageKey(AsyncStorageKeys.ImpactPlayersDefaultTournament, shortId);
    dispatch(setImpactPlayersSelectedTournament(shortId));
    void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId, fromStart: true }));
  };

/**
 * The same for the list of the chosen tournament. Also a search among them keeps those that are there, and those around
 * the player on show come anew.
 */
export const updateImpactPlayers =
  (isAtTop: () => boolean, getShown?: () => ImpactPlayerRecord | undefined): PlainOperation<unknown> =>
  (dispatch, getState) => {
    const state = getState();
    const gameweek = selectGameweekCenterSelectedGameWeek(state);
    const divisionId = selectImpactPlayersSelectedTournamentShortId(state);
    const { answer, answeredAt } = state.impactPlayers;
    if (!gameweek || answer === 'awaited') return undefined;
    // Rows of before another gameweek was looked at tell nothing of those that follow.
    if (answer === 'none') return dispatch(fetchImpactPlayersForCompetition({ divisionId, fromStart: true }));
    const mayReplace = () => {
      const isFirstPage = selectImpactPlayersForTournament(getState()).length <= IMPACT_PLAYERS_DISPLAYED_BATCH;
      return isFirstPage || (isAtTop() && !getState().impactPlayersPref.searchByNameInput);
    };
    const isWhole = mayReplace();
    const shown = isWhole ? undefined : getShown?.();
    if (!isWhole && !shown) return undefined;
    const time = shown ? shown.answeredAt : answeredAt[gameweek.Id + divisionId];
    if (!areStandingsOld(gameweek, time)) return undefined;
    const start =
      shown && getPageAround(selectImpactPlayersForTournament(state).indexOf(shown), IMPACT_PLAYERS_DISPLAYED_BATCH);
    const refresh = time ? { mayReplace, start } : undefined;
    return dispatch(fetchImpactPlayersForCompetition({ divisionId, fromStart: true, refresh }));
  };

/** From the first player on, with nothing left of other filters or another order. */
export const reloadImpactPlayersForTournament =
  (shortId: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(clearImpactPlayers());
    void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId }));
  };

export const updateImpactPlayerFilters =
  (changes: Partial<ImpactPlayersFilters>): PlainOperation<void> =>
  (dispatch, getState) => {
    const filters = { ...selectImpactPlayerFilters(getState()), ...changes };
    dispatch(setImpactPlayersFilters(filters));
    void setAsyncStorageKey(AsyncStorageKeys.ImpactPlayersPreferences, filters);
  };

// Match-ups

const keepMatchupsFilters =
  (filters: MatchupsFilters): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setMatchupsFilters(filters));
    void setAsyncStorageKey(AsyncStorageKeys.MatchupsPreferences, filters);
  };
/** A position that is given is taken out of the filter, or added. */
export const updateMatchupsFilters =
  ({ myPlayerOnly, footballPositions: [position] = [] }: Partial<MatchupsFilters>): PlainOperation<void> =>
  (dispatch, getState) => {
    const filters = selectMatchupsFilters(getState());
    const footballPositions = position
      ? getNewValuesOnPressItem(filters.footballPositions, position)
      : filters.footballPositions;
    dispatch(keepMatchupsFilters({ myPlayerOnly: myPlayerOnly ?? filters.myPlayerOnly, footballPositions }));
  };
export const resetMatchupsFilters = () => keepMatchupsFilters(DEFAULT_MATCHUPS_FILTERS);

const chooseMatchupCompetitions =
  (competitions: string[]): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setMatchupsSelectedEligibleCompetition(competitions));
    dispatch(clearMatchups());
    void dispatch(fetchMatchupsForLeague({}));
  };
export const updateMatchupEligibleCompetitions =
  (competition: string): PlainOperation<void> =>
  (dispatch, getState) => {
    const chosen = selectMatchupSelectedEligibleCompetitions(getState());
    dispatch(chooseMatchupCompetitions(getNewValuesOnPressItem(chosen, competition)));
  };
export const toggleMatchupSelectAllEligibleCompetitions = (): PlainOperation<void> => (dispatch, getState) => {
  const state = getState();
  const all = selectGameweekCenterEligibleCompetitions(state).map(({ value }) => value);
  dispatch(chooseMatchupCompetitions(selectMatchupAllEligibleCompetitionsEnabled(state) ? [] : all));
};

// Pick scores

/** After every change of a filter: the list is empty until the manager has paused and the answer is there. */
export const reloadPickScores = (): PlainOperation<void> => (dispatch) => {
  dispatch(clearPickScore());
  dispatch(debouncedGetPickScores());
};

export const updatePickScoreEligibleCompetitions =
  (competition: string): PlainOperation<void> =>
  (dispatch) => {
    dispatch(setPickScoreSelectedEligibleCompetition([competition]));
    dispatch(reloadPickScores());
  };

/** What changes the rows themselves is followed by `reloadPickScores`. */
export const updatePickScoresPreferences =
  (changes: Partial<PickScoresPreferences>): PlainOperation<void> =>
  (dispatch, getState) => {
    const preferences = { ...selectPickScoresPreferences(getState()), ...changes };
    dispatch(setPickScoresPreferences(preferences));
    void setAsyncStorageKey(AsyncStorageKeys.PickScoresPreferences, preferences);
  };

/** Players are filtered by the price that is shown. */
export const updatePickScoresPrice =
  (priceDisplayed: PickScorePrices): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(updatePickScoresPreferences({ priceDisplayed }));
    const { floorPriceFilter, latestPriceFilter } = selectPickScoresFilters(getState());
    if (floorPriceFilter || latestPriceFilter) dispatch(reloadPickScores());
  };
/** Nothing is asked for: the same prices in another currency find the same. */
export const updatePickScoresCurrency =
  (currency: Currencies): PlainOperation<void> =>
  (dispatch, getState) => {
    dispatch(setPickScoresCurrency({ currency, priceInfo: selectPriceInfo(getState()) }));
    if (selectPickScoresPreferences(getState()).localCurrency !== currency) return dispatch(missRates());
    dispatch(updatePickScoresPreferences({})); // keeps it for the next start
  };
