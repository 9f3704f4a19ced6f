import type { FootballPlayerStatsByGameRecord } from '@/store/games/records';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { operationType } from '@/store/operation';
import type { PlayerRecord } from '@/store/players/records';
import type { FeaturedGameRecord } from './records';

export const fetchLandingPage = operationType<
  { games?: { featuredGames?: FeaturedGameRecord[] } },
  { gameweek: GameweekRecord }
>('landingPage/tilesFetched');

/** The manager's players in the featured games. */
export const fetchPlayersInGames = operationType<
  { playersStats: FootballPlayerStatsByGameRecord[]; players?: PlayerRecord[] },
  { playersIds: string[] }
>('games/playersInGamesFetched');
