import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { GAME_LIVE_STATUSES, GameStatus, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { GameweekStatus, SelectedDayStatus } from '@/constants/gameweeks';
import { Sports } from '@/constants/sports';
import type {
  GamesListItemRecord,
  GameToDisplayRecord,
  GameWithPlayersRecord,
  ListedGameRecord,
  PlayerInGameRowRecord,
  PlayersByGameId,
} from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import { getPlayerStatsByGameId } from './footballStats';
import { withFields } from './withFields';

/** Returns an ISO date for each calendar day of a gameweek. The time of day is always the gameweek's start time. */
export const getGameweekDays = ({ StartDate, EndDate }: Pick<GameweekRecord, 'StartDate' | 'EndDate'>): string[] =>
  Array.from({ length: differenceInCalendarDays(EndDate, StartDate) + 1 }, (_, day) =>
    addDays(StartDate, day).toISOString(),
  );

const getDaysAgo = (day: string) => differenceInCalendarDays(Date.now(), day);

/** Returns today if it's in the gameweek, otherwise the first day, with its index. */
export const getDefaultSelectedDayAndIndex = (days: readonly string[]) => {
  const selectedIndex = Math.max(
    0,
    days.findIndex((day) => getDaysAgo(day) === 0),
  );
  return { selectedDay: days[selectedIndex], selectedIndex };
};

export const getSelectedDayStatus = (day: string): SelectedDayStatus => {
  const daysAgo = getDaysAgo(day);
  if (daysAgo > 0) return SelectedDayStatus.past;
  return daysAgo === 0 ? SelectedDayStatus.today : SelectedDayStatus.future;
};

type SortCriterion = (row: PlayerInGameRowRecord) => number;
/** Returns a comparator that sorts players by the first criterion on which they differ, highest value first. */
const compareBy = (criteria: SortCriterion[]) => (a: PlayerInGameRowRecord, b: PlayerInGameRowRecord) => {
  for (const criterion of criteria) {
    const difference = criterion(b) - criterion(a);
    if (difference) return difference;
  }
  return 0;
};
const isLinedUp: SortCriterion = ({ off_lineups }) => (off_lineups ? 0 : 1);
const isOnGameSheet: SortCriterion = ({ stats }) => (stats?.OnGameSheet ? 1 : 0);
const getScore: SortCriterion = (row) => Number(row.score) || 0;
const jerseyNumber: SortCriterion = ({ player }) => player.JerseyNumber ?? 0;

const addPlayersSortedBy =
  (...criteria: SortCriterion[]) =>
  (games: readonly GamesListItemRecord[], players?: PlayersByGameId | null): GameWithPlayersRecord[] =>
    games.map(({ game, ...gameItem }) => {
      const playerEntries = withFields(players?.[game.GameId], 'player');
      const rowsByPlayerId = new Map<string, PlayerInGameRowRecord>();
      for (const { vx5_score, ...playerEntry } of playerEntries) {
        const playerId = playerEntry.player.PlayerId;
        if (rowsByPlayerId.has(playerId)) continue;
        rowsByPlayerId.set(playerId, {
          ...playerEntry,
          id: playerId,
          game,
          lineups: playerEntry.lineups ?? [],
          score: vx5_score,
          avatar: playerEntry.player.Avatar,
        });
      }
      return {
        game,
        homeTeam: gameItem.home_team,
        awayTeam: gameItem.away_team,
        homeTeamShortName: gameItem.home_team_shortname,
        awayTeamShortName: gameItem.away_team_shortname,
        homeTeamLogo: gameItem.home_team_logo,
        awayTeamLogo: gameItem.away_team_logo,
        isFavorite: gameItem.favorite,
        pinned: gameItem.pinned,
        playersInGame: [...rowsByPlayerId.values()].sort(compareBy(criteria)),
        hasLinedUpPlayers: playerEntries.some(({ off_lineups }) => off_lineups === false),
      };
    });

// These functions add the user's players to a gameweek's games. The server sends players and games separately.
export const getLinedUpPlayersInGames = addPlayersSortedBy(isLinedUp, isOnGameSheet, getScore, jerseyNumber);
export const getLinedUpPlayersInBasketballGames = addPlayersSortedBy(isLinedUp, getScore, jerseyNumber);
export const getLinedUpPlayersInBaseballGames = getLinedUpPlayersInBasketballGames;

/** Converts games to the records that game lists store. */
export const getGamesToDisplay = (
  games: readonly GameWithPlayersRecord[],
  sport: Sports,
  gameweekId: string,
): ListedGameRecord[] =>
  games.map(({ game, playersInGame, hasLinedUpPlayers, ...teamFields }) => ({
    ...teamFields,
    gameId: game.GameId,
    gameweekId,
    sport,
    hasGalleryPlayers: playersInGame.length > 0,
    hasPlayersInGame: hasLinedUpPlayers,
    playersLinedUpIds: playersInGame.map(({ id }) => getPlayerStatsByGameId(id, game.GameId)),
  }));

/** Whether the user can open a football game. Before kickoff, this is only possible if the lineups are known. */
export const canOpenGame = (status: GameStatus, hasLineups = false) =>
  hasLineups || status === GameStatus.played || status === GameStatus.playing;

const UNFINISHED_GAME_STATUSES = new Set([...GAME_LIVE_STATUSES, ...NOT_STARTED_GAME_STATUSES]);

/**
 * Returns the games that match the user's filters. `liveOnly` includes games that haven't started, and is ignored for
 * past gameweeks and days. `withLinedUpPlayersOnly` is ignored for future gameweeks, and unless
 * `withGalleryPlayersOnly` is also set.
 */
export const filterGames = (
  games: readonly GameToDisplayRecord[],
  gameweekStatus: GameweekStatus,
  liveOnly: boolean,
  withLinedUpPlayersOnly: boolean,
  withGalleryPlayersOnly: boolean,
  dayStatus: SelectedDayStatus | null,
): GameToDisplayRecord[] => {
  const isPast = gameweekStatus === GameweekStatus.past || dayStatus === SelectedDayStatus.past;
  const onlyUnfinished = liveOnly && !isPast;
  const onlyLinedUp = withLinedUpPlayersOnly && withGalleryPlayersOnly && gameweekStatus !== GameweekStatus.future;
  return games.filter(
    (game) =>
      (!onlyUnfinished || UNFINISHED_GAME_STATUSES.has(game.status)) &&
      (!withGalleryPlayersOnly || game.hasGalleryPlayers) &&
      (!onlyLinedUp || game.hasPlayersInGame),
  );
};

export const sortGamesToDisplay = (a: GameToDisplayRecord, b: GameToDisplayRecord) =>
  Date.parse(a.gameTime) - Date.parse(b.gameTime) || a.gameId.localeCompare(b.gameId);
