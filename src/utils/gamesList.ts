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
  PlayersInGames,
} from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import { entriesWith } from './entriesWith';
import { getPlayerStatsByGameId } from './footballStats';

/** One instant for each calendar day of a gameweek, from its start on at the same time of day. */
export const getGameweekDays = ({ StartDate, EndDate }: Pick<GameweekRecord, 'StartDate' | 'EndDate'>): string[] =>
  Array.from({ length: differenceInCalendarDays(EndDate, StartDate) + 1 }, (_, day) =>
    addDays(StartDate, day).toISOString(),
  );

const daysAgo = (day: string) => differenceInCalendarDays(Date.now(), day);

/** Today if the gameweek holds it, else the first day. */
export const getDefaultSelectedDayAndIndex = (days: readonly string[]) => {
  const selectedIndex = Math.max(
    0,
    days.findIndex((day) => daysAgo(day) === 0),
  );
  return { selectedDay: days[selectedIndex], selectedIndex };
};

export const getSelectedDayStatus = (day: string): SelectedDayStatus => {
  const ago = daysAgo(day);
  if (ago > 0) return SelectedDayStatus.past;
  return ago === 0 ? SelectedDayStatus.today : SelectedDayStatus.future;
};

type Rule = (row: PlayerInGameRowRecord) => number;
/** The first rule that tells two players apart decides; the higher figure comes first. */
const byRules = (rules: Rule[]) => (a: PlayerInGameRowRecord, b: PlayerInGameRowRecord) => {
  for (const rule of rules) {
    const difference = rule(b) - rule(a);
    if (difference) return difference;
  }
  return 0;
};
const isLinedUp: Rule = ({ off_lineups }) => (off_lineups ? 0 : 1);
const isOnGameSheet: Rule = ({ stats }) => (stats?.OnGameSheet ? 1 : 0);
const score: Rule = (row) => Number(row.score) || 0;
const jerseyNumber: Rule = ({ player }) => player.JerseyNumber ?? 0;

const joinWithPlayers =
  (...rules: Rule[]) =>
  (games: readonly GamesListItemRecord[], players?: PlayersInGames | null): GameWithPlayersRecord[] =>
    games.map(({ game, ...item }) => {
      const entries = entriesWith(players?.[game.GameId], 'player');
      const rows = new Map<string, PlayerInGameRowRecord>();
      for (const { vx5_score, ...entry } of entries) {
        const id = entry.player.PlayerId;
        if (rows.has(id)) continue;
        rows.set(id, {
          ...entry,
          id,
          game,
          lineups: entry.lineups ?? [],
          score: vx5_score,
          avatar: entry.player.Avatar,
        });
      }
      return {
        game,
        homeTeam: item.home_team,
        awayTeam: item.away_team,
        homeTeamShortName: item.home_team_shortname,
        awayTeamShortName: item.away_team_shortname,
        homeTeamLogo: item.home_team_logo,
        awayTeamLogo: item.away_team_logo,
        isFavorite: item.favorite,
        pinned: item.pinned,
        playersInGame: [...rows.values()].sort(byRules(rules)),
        hasLinedUpPlayers: entries.some(({ off_lineups }) => off_lineups === false),
      };
    });

// The games of a gameweek with the manager's players in them, from the two answers about them.
export const getLinedUpPlayersInGames = joinWithPlayers(isLinedUp, isOnGameSheet, score, jerseyNumber);
export const getLinedUpPlayersInBasketballGames = joinWithPlayers(isLinedUp, score, jerseyNumber);
export const getLinedUpPlayersInBaseballGames = getLinedUpPlayersInBasketballGames;

/** What the games lists keep of them. */
export const getGamesToDisplay = (
  games: readonly GameWithPlayersRecord[],
  sport: Sports,
  gameweekId: string,
): ListedGameRecord[] =>
  games.map(({ game, playersInGame, hasLinedUpPlayers, ...teams }) => ({
    ...teams,
    gameId: game.GameId,
    gameweekId,
    sport,
    hasGalleryPlayers: playersInGame.length > 0,
    hasPlayersInGame: hasLinedUpPlayers,
    playersLinedUpIds: playersInGame.map(({ id }) => getPlayerStatsByGameId(id, game.GameId)),
  }));

/** There is something to follow in a football game from its line-ups on. */
export const canBeOpened = (status: GameStatus, hasLineups = false) =>
  hasLineups || status === GameStatus.played || status === GameStatus.playing;

const UNFINISHED = new Set([...GAME_LIVE_STATUSES, ...NOT_STARTED_GAME_STATUSES]);

/** In what is past, `liveOnly` leaves every game; without `withGalleryPlayersOnly`, so does `withLinedUpPlayersOnly`. */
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
      (!onlyUnfinished || UNFINISHED.has(game.status)) &&
      (!withGalleryPlayersOnly || game.hasGalleryPlayers) &&
      (!onlyLinedUp || game.hasPlayersInGame),
  );
};

export const sortGamesToDisplay = (a: GameToDisplayRecord, b: GameToDisplayRecord) =>
  Date.parse(a.gameTime) - Date.parse(b.gameTime) || a.gameId.localeCompare(b.gameId);
