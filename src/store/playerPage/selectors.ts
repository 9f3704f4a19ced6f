import { createSelector } from '@reduxjs/toolkit';
import { LoadingStates } from '@/constants/filters';
import { GameLocation, InGameStatuses, TradesSelected } from '@/constants/playerPage';
import { PlayerPositionsOptions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { getSelectedLeaguesLabel } from '@/i18n/filterLabels';
import { getDefaultCompetitions, getDefaultTeams, getFieldPositionName } from '@/i18n/playerPageOptions';
import { type TextKey, t } from '@/i18n/translate';
import type {
  LiveMarketTransactionRecord,
  PlayerScoreRecord,
  PlayerStatsPageRecord,
  ScorePointRecord,
} from '@/records/playerPage';
import type { PlayerFinderResultRecord } from '@/records/scouting';
import { getResultCount } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import {
  selectFavoriteScarcity,
  selectLocale,
  selectMainCurrency,
  selectSecondaryCurrency,
} from '@/store/user/selectors';
import type { Themes } from '@/theme/themes';
import { getVX5ScoreGraphStartDate } from '@/utils/graphPeriods';
import { getFilteredTrades } from '@/utils/playerPage';
import { getFormattedVX5ScoreGraphData } from './getFormattedVX5ScoreGraphData';

// `routeId` identifies a player page. Before the player's information arrives and after the page has closed, the
// selectors return `undefined` or default values.

const selectPage = (state: RootState, routeId: string): PlayerStatsPageRecord | undefined =>
  state.playerStatsPage.entities[routeId];

export const selectPlayerId = (state: RootState, routeId: string) => selectPage(state, routeId)?.playerId;
export const selectPlayerStatsSport = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.sport ?? Sports.VexaloFootball;
export const selectPlayerNextGames = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.nextGames ?? null;

// Selections that default to the user's global preferences until the user changes them on the page
export const selectOverviewCardScarcity = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.overviewCardScarcity ?? selectFavoriteScarcity(state);
export const selectSafePriceScarcity = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.priceScarcity ?? selectFavoriteScarcity(state);
export const selectSafePriceCurrency = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.priceCurrency ?? selectMainCurrency(state);
export const selectSafeMarketScarcity = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.marketScarcity ?? selectFavoriteScarcity(state);
const selectMarketCurrency = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.marketCurrency ?? selectMainCurrency(state);
/** The page's main currency and the user's secondary currency, which is `null` if the user has none. */
export const selectSafeMarketCurrencies = createSelector(
  [selectMarketCurrency, selectSecondaryCurrency],
  (mainCurrency, secondaryCurrency) => [mainCurrency, secondaryCurrency] as const,
);

// Live market

const NO_TRANSACTIONS: LiveMarketTransactionRecord[] = [];
export const selectLiveTransactions = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.liveTransactions ?? NO_TRANSACTIONS;
export const selectLiveMarketLoadingState = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.liveMarketState ?? LoadingStates.Pending;
export const selectLiveTransactionsDisplayed = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.liveTransactionsDisplayed ?? TradesSelected.All;
export const selectFilteredLiveTransactions = createSelector(
  [selectLiveTransactions, selectLiveTransactionsDisplayed],
  getFilteredTrades,
);

// Similar players

const selectSimilarPlayersList = (state: RootState, routeId: string) =>
  state.playerStatsPage.entities[routeId]?.similarPlayers;
const NO_PLAYERS: PlayerFinderResultRecord[] = [];
export const selectSimilarPlayers = (state: RootState, routeId: string) =>
  selectSimilarPlayersList(state, routeId)?.rows ?? NO_PLAYERS;
export const selectSimilarPlayersNumber = (state: RootState, routeId: string) => {
  const list = selectSimilarPlayersList(state, routeId);
  return list ? getResultCount(list) : 0;
};
export const selectSimilarPlayersLoading = (state: RootState, routeId: string) =>
  selectSimilarPlayersList(state, routeId)?.loading ?? false;
export const selectHasSimilarPlayersSearchFailed = (state: RootState, routeId: string) =>
  selectSimilarPlayersList(state, routeId)?.hasFailed ?? false;
export const selectSimilarPlayersFilters = (state: RootState, routeId: string) =>
  selectSimilarPlayersList(state, routeId)?.filters;
export const selectSimilarPlayersAge = (state: RootState, routeId: string) =>
  selectSimilarPlayersFilters(state, routeId)?.age;
export const selectSimilarPlayersAverageFilter = (state: RootState, routeId: string) =>
  selectSimilarPlayersFilters(state, routeId)?.averageFilter;
export const selectSimilarPlayersPosition = (state: RootState, routeId: string) =>
  selectSimilarPlayersFilters(state, routeId)?.position ?? PlayerPositionsOptions.All;
export const selectSimilarPlayersLeague = (state: RootState, routeId: string) =>
  selectSimilarPlayersFilters(state, routeId)?.league ?? '';
export const selectSimilarPlayersLeagueLabel = createSelector([selectSimilarPlayersLeague, selectLocale], (league) =>
  getSelectedLeaguesLabel([league]),
);

// Scores

export const selectVX5ScoreDetailedStats = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.vx5Scores ?? null;
export const selectVX5ScoreLoading = (state: RootState, routeId: string) => selectPage(state, routeId)?.vx5ScoreLoading;
export const selectVX5ScoreRefreshing = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.vx5ScoreRefreshing;
const NO_SCORES: PlayerScoreRecord[] = [];
/** The player's scores that match the filters, one per game. */
export const selectVX5Stats = (state: RootState, routeId: string) =>
  selectVX5ScoreDetailedStats(state, routeId)?.stats ?? NO_SCORES;

const NO_POINTS: ScorePointRecord[] = [];
export const selectVX5GraphData = (state: RootState, routeId: string) =>
  selectVX5ScoreDetailedStats(state, routeId)?.stat_chart ?? NO_POINTS;
/** The last period that the user tapped. It is added to the filters after the request for its scores has finished. */
export const selectVX5GraphTimeFrameBox = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.vx5ScoreGraphSelectedTimeFrameBox;
export const selectVX5ScoresFilters = (state: RootState, routeId: string) =>
  selectPage(state, routeId)?.vx5ScoreFilters;
/** The graph's period and start date. The start date is recalculated whenever new scores arrive. */
export const selectVX5ScoreStartDate = createSelector(
  [(state: RootState, routeId: string) => selectVX5ScoresFilters(state, routeId)?.period, selectVX5GraphData],
  (period) => ({ period, startDate: getVX5ScoreGraphStartDate(period) }),
);
export const selectFormattedVX5ScoreGraphData = createSelector(
  [
    selectVX5GraphData,
    selectVX5ScoreStartDate,
    (_state: RootState, _routeId: string, theme: Themes) => theme,
    selectPlayerStatsSport,
  ],
  getFormattedVX5ScoreGraphData,
);
/** Returns the lowest and highest value that the score axis has to include. */
export const selectMaxValuesForVX5ScoreGraph = createSelector(
  [selectVX5GraphData, selectPlayerStatsSport],
  (points, sport): [lowest: number, highest: number] => {
    if (sport === Sports.VexaloFootball) return [0, 100];
    if (sport === Sports.VexaloBasketball) return [-10, 100];
    const scores = points.map(({ y }) => y ?? 0);
    return [Math.min(...scores), Math.max(...scores)];
  },
);

// Score filters

export const selectVX5ScoresPosition = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.position || null;
const NO_STATUSES: InGameStatuses[] = [];
export const selectVX5ScoresInGameStatuses = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.inGameStatuses ?? NO_STATUSES;
export const selectVX5GameLocationFilter = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.gameLocation ?? GameLocation.All;
export const selectVX5ScoresSelectedFieldPosition = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.selectedFieldPosition ?? '';
export const selectVX5ScoresSelectedCompetition = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.selectedCompetition ?? '';
export const selectVX5ScoresSelectedTeam = (state: RootState, routeId: string) =>
  selectVX5ScoresFilters(state, routeId)?.selectedTeam ?? '';

const selectScoreFilterOptions = (state: RootState, routeId: string) => selectPage(state, routeId)?.vx5ScoreChoices;
export const selectVX5ScoresFieldPositions = createSelector(
  [selectScoreFilterOptions, selectLocale],
  (filterOptions, locale) =>
    (filterOptions?.all_positions ?? [])
      .filter(({ value }) => value.trim())
      .map(({ value }) => ({ value, name: getFieldPositionName(value, locale) })),
);
export const selectVX5ScoresCompetitions = createSelector(
  [selectScoreFilterOptions, selectLocale],
  (filterOptions, locale) => [
    ...getDefaultCompetitions(locale),
    ...(filterOptions?.competitions ?? []).filter(({ value }) => value),
  ],
);
export const selectVX5ScoresTeams = createSelector(
  [selectScoreFilterOptions, selectLocale],
  (filterOptions, locale) => [...getDefaultTeams(locale), ...(filterOptions?.teams ?? []).filter(({ value }) => value)],
);

type PageSelector<Value> = (state: RootState, routeId: string) => Value;
/** Creates a selector for the name of the selected option. */
const createLabelSelector = (
  selectOptions: PageSelector<{ name: string; value: string }[]>,
  selectSelectedValue: PageSelector<string>,
  fallbackKey: TextKey,
) =>
  createSelector(
    [selectOptions, selectSelectedValue, selectLocale],
    (options, selectedValue, locale) =>
      options.find(({ value }) => value === selectedValue)?.name ?? t(fallbackKey, {}, locale),
  );
export const selectVX5ScoresSelectedFieldPositionLabel = createLabelSelector(
  selectVX5ScoresFieldPositions,
  selectVX5ScoresSelectedFieldPosition,
  'fieldPositions.all',
);
export const selectVX5ScoresSelectedCompetitionName = createLabelSelector(
  selectVX5ScoresCompetitions,
  selectVX5ScoresSelectedCompetition,
  'competitions.all',
);
export const selectVX5ScoresSelectedTeamLabel = createLabelSelector(
  selectVX5ScoresTeams,
  selectVX5ScoresSelectedTeam,
  'filters.allTeams',
);

/** Number of active filters. The position and the game location don't count. */
export const selectVX5ScoresActiveFilters = (state: RootState, routeId: string) => {
  const filters = selectVX5ScoresFilters(state, routeId);
  if (!filters) return 0;
  const { selectedTeam, selectedCompetition, selectedFieldPosition, inGameStatuses } = filters;
  const activeFilters = [
    !['', 'all'].includes(selectedTeam),
    !['', 'all'].includes(selectedCompetition),
    selectedFieldPosition,
    inGameStatuses.length % Object.keys(InGameStatuses).length,
  ];
  return activeFilters.filter(Boolean).length;
};
