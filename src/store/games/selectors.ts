import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { shallowEqual } from 'react-redux';
import type { GameStatus } from '@/constants/games';
import { SelectedDayStatus } from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import { getResultCountLabel } from '@/i18n/filterLabels';
import type { BaseballPlayerStatsByGameRecord } from '@/records/baseballGames';
import type { BasketballPlayerStatsByGameRecord } from '@/records/basketballGames';
import type {
  AmericanPlayerStatsByGameRecord,
  FootballGameRecord,
  FootballGamesListRow,
  FootballPlayerStatsByGameRecord,
  GameListEntryRecord,
  GameRow,
  GamesPreferencesRecord,
  GameToDisplayRecord,
  StatsGameFields,
} from '@/records/games';
import { selectGameweeksForSport } from '@/store/gameweeks/calendarSelectors';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameWeekId,
  selectGameweekCenterSelectedGameweekStatus,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { pickRecords } from '@/store/recordCache';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { filterGames, getSelectedDayStatus, sortGamesToDisplay } from '@/utils/gamesList';
import { getCurrentGameweek } from '@/utils/gameweeks';
import { baseballStatsAdapter, basketballStatsAdapter } from './americanPlayersStatsByGameSlices';
import { footballGamesAdapter } from './footballGamesSlice';
import { footballPlayersStatsByGameAdapter } from './footballPlayersStatsByGameSlice';
import { selectGameRow, addGameProgress } from './gameProgress';
import { gamesToDisplayAdapter } from './gamesToDisplaySlice';

/**
 * Returns the gameweek that a game belongs to, preferring the selected one if gameweeks overlap. Players without a game
 * are shown in the selected gameweek, so it is returned if `gameId` is empty.
 */
export const selectGameweekOfGame = (state: RootState, sport: Sports, gameId: string) => {
  const selectedGameweek = selectGameweekCenterSelectedGameWeek(state);
  if (!gameId) return selectedGameweek;
  const game = selectGameRow(state, gameId);
  const gameweeks = selectGameweeksForSport(state, sport);
  const orderedGameweeks = selectedGameweek?.sport === sport ? [selectedGameweek, ...gameweeks] : gameweeks;
  return game && getCurrentGameweek(orderedGameweeks, Date.parse(game.GameTime));
};

export const selectGamesListLoading = (state: RootState) => state.games.loading;
export const selectGamesListRefreshing = (state: RootState) => state.games.refreshing;
export const selectAreGamesUpToDate = (state: RootState) => state.games.areGamesUpToDate;
export const selectGameweekDays = (state: RootState) => state.games.gameweekDays;
export const selectSelectedDayIndex = (state: RootState) => state.games.selectedDayIndex;
/** Returns a day of the selected gameweek by its index. */
export const selectDisplayedDay = (state: RootState, dayIndex: number): string | undefined =>
  selectGameweekDays(state)[dayIndex];
const selectDayStatus = (state: RootState, dayIndex: number) => {
  const day = selectDisplayedDay(state, dayIndex);
  return day ? getSelectedDayStatus(day) : null;
};
/**
 * Whether the selected day is in the past, today or in the future. Uses the current date, which may have changed since
 * the day was selected.
 */
export const selectSelectedDayStatus = (state: RootState) => selectDayStatus(state, selectSelectedDayIndex(state));
export const selectPinnedGamesExpanded = (state: RootState) => state.games.pinnedGamesExpanded;
export const selectGamesPreferences = (state: RootState) => state.games.preferences;
export const selectGamesPreferencesLiveOnly = (state: RootState) => state.games.preferences.liveOnly;
export const selectGamesPreferencesWithGalleryPlayersOnly = (state: RootState) =>
  state.games.preferences.withGalleryPlayersOnly;
/** Names of the filters that are turned on, even if they currently have no effect. */
export const selectGamesPreferencesEnabled = createSelector(
  [selectGamesPreferences],
  ({ liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly }) =>
    Object.entries({ liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly })
      .filter(([, isOn]) => isOn)
      .map(([name]) => name as keyof GamesPreferencesRecord),
);
/** Number of filters that are turned on and not disabled in the filter sheet. */
export const selectGamesFiltersNumberEnabled = (state: RootState) => {
  const { liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly } = selectGamesPreferences(state);
  const activeFilters = [
    liveOnly && selectSelectedDayStatus(state) !== SelectedDayStatus.past,
    withLinedUpPlayersOnly && withGalleryPlayersOnly,
    withGalleryPlayersOnly,
  ];
  return activeFilters.filter(Boolean).length;
};

const records = gamesToDisplayAdapter.getSelectors((state: RootState) => state.gamesToDisplay);
/** All listed games with their current score and status. */
export const selectAllGamesToDisplay = createSelector(
  [
    records.selectAll,
    (state: RootState) => pickRecords(state.footballGames),
    (state: RootState) => pickRecords(state.liveBasketballGameDetails),
    (state: RootState) => pickRecords(state.liveBaseballGamesDetails),
  ],
  (listedGames, footballGames, liveBasketballGameDetails, liveBaseballGamesDetails) => {
    const caches = { footballGames, liveBasketballGameDetails, liveBaseballGamesDetails };
    return listedGames.flatMap((listedGame) => addGameProgress(caches, listedGame) ?? []);
  },
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const selectGameToDisplayById = (state: RootState, gameId: string): GameToDisplayRecord | undefined => {
  const listedGame = state.gamesToDisplay.entities[gameId];
  return listedGame && addGameProgress(state, listedGame);
};

const selectGamesOfGameweek = createSelector(
  [selectAllGamesToDisplay, selectGameweekCenterSelectedGameWeekId],
  (games, gameweekId) => games.filter((game) => game.gameweekId === gameweekId),
);
export const selectAreGameweekGamesFetched = (state: RootState) => selectGamesOfGameweek(state).length > 0;
/** Whether the last request failed and there are no cached games of the gameweek either. */
export const selectHasGamesRequestFailed = (state: RootState) =>
  state.games.hasFailed && !selectAreGameweekGamesFetched(state);

export const selectGameweekGames = createSelector(
  // `selectGameweekDays` causes an update when the time zone changes, because games may then be on another day.
  [selectGamesOfGameweek, selectDisplayedDay, selectGameweekDays],
  (games, day) => (day ? games.filter(({ gameTime }) => differenceInCalendarDays(gameTime, day) === 0) : []),
);

/** Games of a day that match the filters, sorted by kick-off. */
const selectFilteredGames = createSelector(
  [selectGameweekGames, selectGameweekCenterSelectedGameweekStatus, selectGamesPreferences, selectDayStatus],
  (games, gameweekStatus, { liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly }, dayStatus) =>
    filterGames(games, gameweekStatus, liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly, dayStatus).sort(
      sortGamesToDisplay,
    ),
);

/** Returns the same object for the same content, so that a refresh only re-renders rows that have changed. */
const getListEntry = weakMapMemoize(
  (id: string, gameStatus: GameStatus, hasGalleryPlayers: boolean, hasLineups?: boolean): GameListEntryRecord => ({
    id,
    gameStatus,
    hasGalleryPlayers,
    hasLineups,
  }),
);
const toListEntries = (games: GameToDisplayRecord[]) =>
  games.map((game) => getListEntry(game.gameId, game.status, game.hasGalleryPlayers, game.hasLineups));

/** Rows of the basketball and baseball lists. */
export const selectFilteredGamesToDisplayIds = createSelector([selectFilteredGames], toListEntries);
export const selectPinnedGamesIds = createSelector([selectFilteredGames], (games) =>
  toListEntries(games.filter(({ pinned }) => pinned)),
);
export const selectPinnedGamesLength = (state: RootState, dayIndex: number) =>
  selectPinnedGamesIds(state, dayIndex).length;
export const selectTotalGamesLength = (state: RootState, dayIndex: number) =>
  selectFilteredGamesToDisplayIds(state, dayIndex).length;
/** Label with the number of results. Empty until the games are loaded. */
export const selectFiltersSubtitle = (state: RootState, dayIndex: number) =>
  getResultCountLabel(
    selectAreGameweekGamesFetched(state) ? selectTotalGamesLength(state, dayIndex) : undefined,
    selectLocale(state),
  );

/** Rows of the football list. Pinned games are listed at the top and again among all games. */
export const selectFootballGamesToDisplayIds = createSelector(
  [selectPinnedGamesIds, selectFilteredGamesToDisplayIds, selectPinnedGamesExpanded],
  (pinnedGames, allGames, isExpanded): FootballGamesListRow[] => [
    ...(pinnedGames.length ? (['pinnedGames', ...(isExpanded ? pinnedGames : [])] as const) : []),
    ...(allGames.length ? (['allGames', ...allGames] as const) : []),
  ],
);

export const selectFootballGameById = (state: RootState, gameId: string): FootballGameRecord | undefined =>
  footballGamesAdapter.selectById(state.footballGames, gameId);

const { selectById } = footballPlayersStatsByGameAdapter;
/**
 * Combines the record of a player in another manager's lineup with the player's shared stats. Only the id, the lineups
 * and the position are specific to that manager.
 */
const mergeSharedStats = weakMapMemoize(
  (
    { id, lineups, position }: FootballPlayerStatsByGameRecord,
    sharedStats: FootballPlayerStatsByGameRecord,
  ): FootballPlayerStatsByGameRecord => ({ ...sharedStats, id, lineups, position }),
);
/** Returns a player's stats in a game. `id` is created by `getPlayerStatsByGameId`. */
export const selectFootballPlayersStatsByGameById = (
  { footballPlayersStatsByGame }: RootState,
  id: string,
): FootballPlayerStatsByGameRecord | undefined => {
  const cachedStats = selectById(footballPlayersStatsByGame, id);
  const sharedStatsId = cachedStats && getPlayerStatsByGameId(cachedStats.playerId, cachedStats.gameId);
  const sharedStats = sharedStatsId === id ? undefined : selectById(footballPlayersStatsByGame, sharedStatsId);
  return cachedStats && sharedStats ? mergeSharedStats(cachedStats, sharedStats) : cachedStats;
};

const NO_FOOTBALL_STATS: FootballPlayerStatsByGameRecord[] = [];
/** Stats of the given players in a game, best score first. Players without stats are left out. */
export const selectSortedFootballPlayersStatsByScore = createSelector(
  [
    (state: RootState) => pickRecords(state.footballPlayersStatsByGame),
    (_: RootState, playerIds: readonly string[]) => playerIds,
    (_: RootState, __: readonly string[], gameId: string) => gameId,
  ],
  (cachedStats, playerIds, gameId) => {
    const stats = playerIds.flatMap(
      (playerId) => selectById(cachedStats, getPlayerStatsByGameId(playerId, gameId)) ?? [],
    );
    return stats.length ? stats.sort((a, b) => (b.VX5Score ?? 0) - (a.VX5Score ?? 0)) : NO_FOOTBALL_STATS;
  },
);
export const selectSortedFootballPlayersIdsByScore = createSelector(
  [selectSortedFootballPlayersStatsByScore],
  (stats) => stats.map(({ id }) => id),
);

export const selectBasketballPlayerStatsByGameById = (
  state: RootState,
  id: string,
): BasketballPlayerStatsByGameRecord | undefined =>
  basketballStatsAdapter.selectById(state.basketballPlayersStatsByGame, id);
export const selectBasketballGameIdFromPlayerStatsByGameIds = (state: RootState, id: string) =>
  selectBasketballPlayerStatsByGameById(state, id)?.stats?.gameId;
/** Cached stats with these ids, in the same order. */
export const selectBasketballPlayersStatsByGameByIds = createSelector(
  [
    (state: RootState) => pickRecords(state.basketballPlayersStatsByGame),
    (_: RootState, ids: readonly string[]) => ids,
  ],
  (cachedStats, ids) => ids.flatMap((id) => basketballStatsAdapter.selectById(cachedStats, id) ?? []),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export const selectBaseballPlayerStatsByGameById = (
  state: RootState,
  id: string,
): BaseballPlayerStatsByGameRecord | undefined => baseballStatsAdapter.selectById(state.baseballPlayersStatsByGame, id);
/** Cached stats with these ids, in the same order. */
export const selectBaseballPlayersStatsByGameByIds = createSelector(
  [(state: RootState) => pickRecords(state.baseballPlayersStatsByGame), (_: RootState, ids: readonly string[]) => ids],
  (cachedStats, ids) => ids.flatMap((id) => baseballStatsAdapter.selectById(cachedStats, id) ?? []),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const selectBaseballPlayersBestPlayersByIds = createSelector(
  [selectBaseballPlayersStatsByGameByIds, (_: RootState, __: readonly string[], count: number) => count],
  (records, count) => [...records].sort((a, b) => (b.stats?.Score ?? 0) - (a.stats?.Score ?? 0)).slice(0, count),
);

const mergeGameStats = weakMapMemoize(
  <Stats extends StatsGameFields>(listedStats: Stats, latestStats?: Stats, game?: GameRow): Stats => ({
    ...listedStats,
    ...latestStats,
    game: game ?? listedStats.game,
  }),
);
/** Returns the same array for the same elements, so that components aren't re-rendered. */
const toStableArray = weakMapMemoize(<Entry>(...entries: Entry[]) => entries);
const createPlayerGameStatsSelector =
  <Stats extends StatsGameFields>(
    selectRecord: (state: RootState, id: string) => AmericanPlayerStatsByGameRecord<Stats> | undefined,
    getGameId: (stats: Stats) => string | undefined,
  ) =>
  (state: RootState, id: string): Stats[] => {
    const { player, games } = selectRecord(state, id) ?? {};
    const mergedStats = (games ?? []).map((listedStats) => {
      const gameId = getGameId(listedStats) ?? '';
      const latestStats = selectRecord(state, getPlayerStatsByGameId(player?.PlayerId ?? '', gameId))?.stats;
      return mergeGameStats(listedStats, latestStats, selectGameRow(state, gameId));
    });
    return toStableArray(...mergedStats) as Stats[];
  };
/**
 * A basketball player's latest stats in each of their games in the gameweek. The player's record determines which games
 * are included.
 */
export const selectBasketballPlayerGameStats = createPlayerGameStatsSelector(
  selectBasketballPlayerStatsByGameById,
  (stats) => stats.gameId,
);
export const selectBaseballPlayerGameStats = createPlayerGameStatsSelector(
  selectBaseballPlayerStatsByGameById,
  (stats) => stats.GameId,
);

export const selectStatsModalLineupId = (state: RootState) => state.statsModal.lineupId;
export const selectStatsModalUserSlug = (state: RootState) => state.statsModal.userSlug;
