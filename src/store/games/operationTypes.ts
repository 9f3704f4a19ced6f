import type { Sports } from '@/constants/sports';
import type { GamesListItemRecord, PlayerInGameKey, PlayersByGameId } from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { createOperationType } from '@/store/createOperation';
import { createQueryType } from '@/store/createQueryType';
import { registerUserChanges } from '@/store/userChanges';

/**
 * Fetches the selected gameweek's games and the user's players in them. If a request fails, the payload of the rejected
 * action is the current time.
 */
export const fetchGames = createOperationType<{
  games: GamesListItemRecord[];
  gameweek: GameweekRecord;
  playersMap: PlayersByGameId;
  sport: Sports;
  timestamp: string;
}>('games/gamesFetched');

/** Pins or unpins a game. `gameweekId` is the server's id of the selected gameweek. */
export const pinGame = createOperationType<
  { gameId: string; gameweekId: string; pin: boolean },
  { gameId: string; pin: boolean }
>('games/pinGame');
registerUserChanges(pinGame.fulfilled);

export const getPlayerStats = createQueryType<FootballScoreSheetRecord, PlayerInGameKey>('getPlayerStats');
