import type { Sports } from '@/constants/sports';
import type { GamesListItemRecord, PlayerInGameKey, PlayersInGames } from '@/records/games';
import type { GameweekRecord } from '@/records/gameweeks';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { operationType } from '@/store/operation';
import { queryType } from '@/store/queryType';
import { switches } from '@/store/switches';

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
switches(pinGame.fulfilled);

export const getPlayerStats = queryType<FootballScoreSheetRecord, PlayerInGameKey>('getPlayerStats');
