import type { Sports } from '@/constants/sports';
import type {
  FootballPlayerStatsByGameRecord,
  FootballScoreSheetRecord,
  GamesListItemRecord,
  LiveFootballGameRecord,
  PlayerInGameKey,
  PlayerMomentumRecord,
  PlayersInGames,
} from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import type { PlayerRecord, PlayerStatusRecord } from '@/records/players';
import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';

/** The games of a gameweek with the manager's players in them. Rejected with the time at which it failed. */
export const fetchGames = operationType<{
  games: GamesListItemRecord[];
  gameweek: GameweekRecord;
  playersMap: PlayersInGames;
  sport: Sports;
  timestamp: string;
}>('games/gamesFetched');

/** `gameweekId` is the server's id of the selected gameweek. */
export const pinGame = operationType<
  { gameId: string; gameweekId: string; pin: boolean },
  { gameId: string; pin: boolean }
>('games/pinGame');

/** A football game in full, or what is known of it before its line-ups. */
export const getFootballGame = operationType<
  { gameId: string; notified?: boolean } & (
    | {
        gameData: LiveFootballGameRecord;
        playersStatsByGame: FootballPlayerStatsByGameRecord[];
        /** Those of both line-ups. */
        allPlayers?: PlayerRecord[];
        allPlayerStatuses?: PlayerStatusRecord[];
      }
    | { preGameData: LiveFootballGameRecord }
  ),
  string
>('liveFootballGames/getFootballGame');

export const getPlayerStats = queryType<FootballScoreSheetRecord, PlayerInGameKey>('getPlayerStats');
export const getPlayerMomentum = queryType<PlayerMomentumRecord, PlayerInGameKey>('getPlayerMomentum');
