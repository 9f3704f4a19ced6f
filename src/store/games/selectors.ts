import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { shallowEqual } from 'react-redux';
import type { GameStatus } from '@/constants/games';
import { SelectedDayStatus } from '@/constants/gameweeks';
import type { Sports } from '@/constants/sports';
import { getResultsLabel } from '@/i18n/filterLabels';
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
  StatsWithGame,
} from '@/records/games';
import { selectGameweeksForSport } from '@/store/gameweeks/calendarSelectors';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameWeekId,
  selectGameweekCenterSelectedGameweekStatus,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { recordsOf } from '@/store/recordCache';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { filterGames, getSelectedDayStatus, sortGamesToDisplay } from '@/utils/gamesList';
import { getCurrentGameweek } from '@/utils/gameweeks';
import { baseballStatsAdapter, basketballStatsAdapter } from './americanPlayersStatsByGameSlices';
import { footballGamesAdapter } from './footballGamesSlice';
import { footballPlayersStatsByGameAdapter } from './footballPlayersStatsByGameSlice';
import { gamesToDisplayAdapter } from './gamesToDisplaySlice';
import { selectGameRow, withStanding } from './standing';

/** The gameweek that a game counts for; of two that overlap, the selected one. There players without a game are shown. */
export const selectGameweekOfGame = (state: RootState, sport: Sports, gameId: string) => {
  const selected = selectGameweekCenterSelectedGameWeek(state);
  if (!gameId) return selected;
  const game = selectGameRow(state, gameId);
  const gameweeks = selectGameweeksForSport(state, sport);
  const inOrder = selected?.sport === sport ? [selected, ...gameweeks] : gameweeks;
  return game && getCurrentGameweek(inOrder, Date.parse(game.GameTime));
};

export const selectGamesListLoading = (state: RootState) => state.games.loading;
export const selectGamesListRefreshing = (state: RootState) => state.games.refreshing;
export const selectAreGamesUpToDate = (state: RootState) => state.games.areGamesUpToDate;
export const selectGameweekDays = (state: RootState) => state.games.gameweekDays;
export const selectSelectedDayIndex = (state: RootState) => state.games.selectedDayIndex;
/** One of the gameweek's days. */
export const selectDisplayedDay = (state: RootState, dayIndex: number): string | undefined =>
  selectGameweekDays(state)[dayIndex];
const selectDayStatus = (state: RootState, dayIndex: number) => {
  const day = selectDisplayedDay(state, dayIndex);
  return day ? getSelectedDayStatus(day) : null;
};
/** Against today, which may have changed since the day was selected. */
export const selectSelectedDayStatus = (state: RootState) => selectDayStatus(state, selectSelectedDayIndex(state));
export const selectPinnedGamesExpanded = (state: RootState) => state.games.pinnedGamesExpanded;
export const selectGamesPreferences = (state: RootState) => state.games.preferences;
export const selectGamesPreferencesLiveOnly = (state: RootState) => state.games.preferences.liveOnly;
export const selectGamesPreferencesWithGalleryPlayersOnly = (state: RootState) =>
  state.games.preferences.withGalleryPlayersOnly;
/** The filters that are on, in the order of the filter sheet. */
export const selectGamesPreferencesEnabled = createSelector(
  [selectGamesPreferences],
  ({ liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly }) =>
    Object.entries({ liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly })
      .filter(([, isOn]) => isOn)
      .map(([name]) => name as keyof GamesPreferencesRecord),
);
/** How many filters take effect. */
export const selectGamesFiltersNumberEnabled = (state: RootState) => {
  const { liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly } = selectGamesPreferences(state);
  const counts = [
    liveOnly && selectSelectedDayStatus(state) !== SelectedDayStatus.past,
    withLinedUpPlayersOnly && withGalleryPlayersOnly,
    withGalleryPlayersOnly,
  ];
  return counts.filter(Boolean).length;
};

const records = gamesToDisplayAdapter.getSelectors((state: RootState) => state.gamesToDisplay);
/** As they stand now. */
export const selectAllGamesToDisplay = createSelector(
  [
    records.selectAll,
    (state: RootState) => recordsOf(state.footballGames),
    (state: RootState) => recordsOf(state.liveBasketballGameDetails),
    (state: RootState) => recordsOf(state.liveBaseballGamesDetails),
  ],
  (rows, footballGames, liveBasketballGameDetails, liveBaseballGamesDetails) => {
    const caches = { footballGames, liveBasketballGameDetails, liveBaseballGamesDetails };
    return rows.flatMap((row) => withStanding(caches, row) ?? []);
  },
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const selectGameToDisplayById = (state: RootState, gameId: string): GameToDisplayRecord | undefined => {
  const row = state.gamesToDisplay.entities[gameId];
  return row && withStanding(state, row);
};

const selectGamesOfGameweek = createSelector(
  [selectAllGamesToDisplay, selectGameweekCenterSelectedGameWeekId],
  (games, gameweekId) => games.filter((game) => game.gameweekId === gameweekId),
);
export const selectAreGameweekGamesFetched = (state: RootState) => selectGamesOfGameweek(state).length > 0;
/** Nothing is known of the gameweek's games. */
export const selectHaveGamesFailed = (state: RootState) =>
  state.games.hasFailed && !selectAreGameweekGamesFetched(state);

export const selectGameweekGames = createSelector(
  // The days are counted anew in another time zone, where a game may fall on another one.
  [selectGamesOfGameweek, selectDisplayedDay, selectGameweekDays],
  (games, day) => (day ? games.filter(({ gameTime }) => differenceInCalendarDays(gameTime, day) === 0) : []),
);

/** By kick-off. */
const selectFilteredGames = createSelector(
  [selectGameweekGames, selectGameweekCenterSelectedGameweekStatus, selectGamesPreferences, selectDayStatus],
  (games, gameweekStatus, { liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly }, dayStatus) =>
    filterGames(games, gameweekStatus, liveOnly, withLinedUpPlayersOnly, withGalleryPlayersOnly, dayStatus).sort(
      sortGamesToDisplay,
    ),
);

/** The same object for the same content, so that a refresh draws only the rows that have changed. */
const getEntry = weakMapMemoize(
  (id: string, gameStatus: GameStatus, hasGalleryPlayers: boolean, hasLineups?: boolean): GameListEntryRecord => ({
    id,
    gameStatus,
    hasGalleryPlayers,
    hasLineups,
  }),
);
const toEntries = (games: GameToDisplayRecord[]) =>
  games.map((game) => getEntry(game.gameId, game.status, game.hasGalleryPlayers, game.hasLineups));

/** In basketball and baseball these are the rows of the list. */
export const selectFilteredGamesToDisplayIds = createSelector([selectFilteredGames], toEntries);
export const selectPinnedGamesIds = createSelector([selectFilteredGames], (games) =>
  toEntries(games.filter(({ pinned }) => pinned)),
);
export const selectPinnedGamesLength = (state: RootState, dayIndex: number) =>
  selectPinnedGamesIds(state, dayIndex).length;
export const selectTotalGamesLength = (state: RootState, dayIndex: number) =>
  selectFilteredGamesToDisplayIds(state, dayIndex).length;
/** Empty until the games are known. */
export const selectFiltersSubtitle = (state: RootState, dayIndex: number) =>
  getResultsLabel(
    selectAreGameweekGamesFetched(state) ? selectTotalGamesLength(state, dayIndex) : undefined,
    selectLocale(state),
  );

/** The rows of the football list. A pinned game stands among all games too. */
export const selectFootballGamesToDisplayIds = createSelector(
  [selectPinnedGamesIds, selectFilteredGamesToDisplayIds, selectPinnedGamesExpanded],
  (pinned, all, isExpanded): FootballGamesListRow[] => [
    ...(pinned.length ? (['pinnedGames', ...(isExpanded ? pinned : [])] as const) : []),
    ...(all.length ? (['allGames', ...all] as const) : []),
  ],
);

export const selectFootballGameById = (state: RootState, gameId: string): FootballGameRecord | undefined =>
  footballGamesAdapter.selectById(state.footballGames, gameId);

const { selectById } = footballPlayersStatsByGameAdapter;
/** Of a player in another manager's lineups only these are that manager's; how he does is the same for everybody. */
const joinFigures = weakMapMemoize(
  (
    { id, lineups, position }: FootballPlayerStatsByGameRecord,
    figures: FootballPlayerStatsByGameRecord,
  ): FootballPlayerStatsByGameRecord => ({ ...figures, id, lineups, position }),
);
/** Takes the id that `getPlayerStatsByGameId` makes. */
export const selectFootballPlayersStatsByGameById = (
  { footballPlayersStatsByGame }: RootState,
  id: string,
): FootballPlayerStatsByGameRecord | undefined => {
  const held = selectById(footballPlayersStatsByGame, id);
  const ownId = held && getPlayerStatsByGameId(held.playerId, held.gameId);
  const figures = ownId === id ? undefined : selectById(footballPlayersStatsByGame, ownId);
  return held && figures ? joinFigures(held, figures) : held;
};

const NOBODY: FootballPlayerStatsByGameRecord[] = [];
/** The statistics of those players who have some in this game, the best score first. */
export const selectSortedFootballPlayersStatsByScore = createSelector(
  [
    (state: RootState) => recordsOf(state.footballPlayersStatsByGame),
    (_: RootState, playerIds: readonly string[]) => playerIds,
    (_: RootState, __: readonly string[], gameId: string) => gameId,
  ],
  (held, playerIds, gameId) => {
    const found = playerIds.flatMap((playerId) => selectById(held, getPlayerStatsByGameId(playerId, gameId)) ?? []);
    return found.length ? found.sort((a, b) => (b.VX5Score ?? 0) - (a.VX5Score ?? 0)) : NOBODY;
  },
);
export const selectSortedFootballPlayersIdsByScore = createSelector(
  [selectSortedFootballPlayersStatsByScore],
  (found) => found.map(({ id }) => id),
);

export const selectBasketballPlayerStatsByGameById = (
  state: RootState,
  id: string,
): BasketballPlayerStatsByGameRecord | undefined =>
  basketballStatsAdapter.selectById(state.basketballPlayersStatsByGame, id);
export const selectBasketballGameIdFromPlayerStatsByGameIds = (state: RootState, id: string) =>
  selectBasketballPlayerStatsByGameById(state, id)?.stats?.gameId;
/** Those of the ids that are known, in their order. */
export const selectBasketballPlayersStatsByGameByIds = createSelector(
  [(state: RootState) => recordsOf(state.basketballPlayersStatsByGame), (_: RootState, ids: readonly string[]) => ids],
  (held, ids) => ids.flatMap((id) => basketballStatsAdapter.selectById(held, id) ?? []),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export const selectBaseballPlayerStatsByGameById = (
  state: RootState,
  id: string,
): BaseballPlayerStatsByGameRecord | undefined => baseballStatsAdapter.selectById(state.baseballPlayersStatsByGame, id);
/** Those of the ids that are known, in their order. */
export const selectBaseballPlayersStatsByGameByIds = createSelector(
  [(state: RootState) => recordsOf(state.baseballPlayersStatsByGame), (_: RootState, ids: readonly string[]) => ids],
  (held, ids) => ids.flatMap((id) => baseballStatsAdapter.selectById(held, id) ?? []),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
export const selectBaseballPlayersBestPlayersByIds = createSelector(
  [selectBaseballPlayersStatsByGameByIds, (_: RootState, __: readonly string[], count: number) => count],
  (records, count) => [...records].sort((a, b) => (b.stats?.Score ?? 0) - (a.stats?.Score ?? 0)).slice(0, count),
);

const joinGame = weakMapMemoize(<Stats extends StatsWithGame>(told: Stats, latest?: Stats, game?: GameRow): Stats => ({
  ...told,
  ...latest,
  game: game ?? told.game,
}));
/** The same list for the same entries. */
const listOf = weakMapMemoize(<Entry>(...entries: Entry[]) => entries);
const gamesOfPlayer =
  <Stats extends StatsWithGame>(
    selectRecord: (state: RootState, id: string) => AmericanPlayerStatsByGameRecord<Stats> | undefined,
    gameIdOf: (stats: Stats) => string | undefined,
  ) =>
  (state: RootState, id: string): Stats[] => {
    const { player, games } = selectRecord(state, id) ?? {};
    const joined = (games ?? []).map((told) => {
      const gameId = gameIdOf(told) ?? '';
      const latest = selectRecord(state, getPlayerStatsByGameId(player?.PlayerId ?? '', gameId))?.stats;
      return joinGame(told, latest, selectGameRow(state, gameId));
    });
    return listOf(...joined) as Stats[];
  };
/** Those of the gameweek that his lineup tells, as he does in them now. */
export const selectBasketballGamesOfPlayer = gamesOfPlayer(selectBasketballPlayerStatsByGameById, (one) => one.gameId);
export const selectBaseballGamesOfPlayer = gamesOfPlayer(selectBaseballPlayerStatsByGameById, (one) => one.GameId);

export const selectStatsModalLineupId = (state: RootState) => state.statsModal.lineupId;
export const selectStatsModalUserSlug = (state: RootState) => state.statsModal.userSlug;
