import type { GameRow, GamesListItemRecord } from '@/store/games/records';
import { operationType } from '@/store/operation';

/** The odds and statistics of a gameweek's teams, and when they came. `games` is what each team plays, by team id. */
export const fetchTeamsStats = operationType<
  { gameweekId: string; gamesStats?: { games?: Record<string, GamesListItemRecord> }; timestamp: string },
  unknown
>('lineupBuilder/gamesOddsFetched');

/** The cards that may take the position that is being filled. */
export const filterPlayers = operationType<
  { footballPlayers?: { breakdown?: { next_game?: GameRow }[] } },
  { competitionId: string }
>('lineupBuilder/filterPlayers');
