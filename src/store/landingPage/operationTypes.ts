import type { FootballPlayerStatsByGameRecord } from '@/store/games/records';
import type { GameweekRecord } from '@/store/gameweeks/records';
import { operationType } from '@/store/operation';
import type { PlayerRecord } from '@/store/players/records';
import type { TeamRecord } from '@/store/teams/records';
import type { LandingPageAnswer } from './records';

/** `gameweekId` is the server's own id, under which the page is kept. */
export const fetchLandingPage = operationType<
  LandingPageAnswer & { gameweekId: string; timestamp: string },
  { gameweek: GameweekRecord }
>('landingPage/tilesFetched');

type DataFetched = { gameweekId: string; timestamp: string };
/** What stands behind every tile, and the part of it that changes while games are on. */
export const fetchFullLandingPageData = operationType<DataFetched, { tiles: readonly string[] }>(
  'landingPage/fullDataFetched',
);
export const fetchLiteLandingPageData = operationType<DataFetched>('landingPage/liteDataFetched');

/** The manager's players in the featured games. */
export const fetchPlayersInGames = operationType<
  { playersStats: FootballPlayerStatsByGameRecord[]; players?: PlayerRecord[]; teams?: TeamRecord[] },
  { playersIds: string[] }
>('games/playersInGamesFetched');

export const setPreviewViewed = operationType<{ previewId: string; gameweekId: string }, { previewId: string }>(
  'previewVideo/setPreviewViewed',
);
