import { createAction } from '@reduxjs/toolkit';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import { FootballPlayerStatsByGameRecord } from '@/records/games';
import { LandingPageResponse } from '@/records/gameweeks';
import type { GameweekRecord, GameweekTournamentRecord, NextGameweekGames } from '@/records/gameweeks';
import { PlayerRecord } from '@/records/players';
import { TeamRecord } from '@/records/teams';
import { createOperationType } from '@/store/createOperation';
import { registerUserChanges } from '@/store/userChanges';

export const getAllGameweeksForSport = createOperationType<GameweekRecord[], Sports>('fullGameweeks/gameweeksReceived');

export const updateNextGameweekGames = createOperationType<
  { requestedAt?: number; gameweekNumber: number; nextGames: NextGameweekGames },
  number
>('gameweeks/nextFootballGameweeksReceived');

/**
 * Fetches a gameweek's tournaments. `scarcity` is the user's favorite. Slices use it to select a default tournament if
 * the response doesn't contain the selected one. It is missing from the result if the user has left the gameweek.
 */
export const fetchGameweekTournaments = createOperationType<
  { scarcity?: TradableUppercaseScarcities; tournaments: GameweekTournamentRecord[] },
  { gameweek: GameweekRecord; scarcity: TradableUppercaseScarcities; sport: Sports }
>('gameweekTournaments/fetchTournaments');

/** Dispatched when a gameweek is selected. Slices that store data of the selected gameweek listen to this action. */
export const selectedGameweekChanged = createAction<GameweekRecord>('gameweekCenter/selectedGameweekChanged');

/** Fetches a gameweek's landing page. `gameweekId` is the server's id of the gameweek, by which the page is stored. */
export const fetchLandingPage = createOperationType<
  LandingPageResponse & { gameweekId: string; timestamp: string },
  { gameweek: GameweekRecord }
>('landingPage/tilesFetched');

type LandingPageFetchTime = { gameweekId: string; timestamp: string };

/** Fetches the data of all tiles. `fetchLiteLandingPageData` only fetches what changes during games. */
export const fetchFullLandingPageData = createOperationType<LandingPageFetchTime, { tiles: readonly string[] }>(
  'landingPage/fullDataFetched',
);

export const fetchLiteLandingPageData = createOperationType<LandingPageFetchTime>('landingPage/liteDataFetched');

/** Fetches the user's players in the featured games. */
export const fetchPlayersInGames = createOperationType<
  { playersStats: FootballPlayerStatsByGameRecord[]; players?: PlayerRecord[]; teams?: TeamRecord[] },
  { playersIds: string[] }
>('games/playersInGamesFetched');

export const setPreviewViewed = createOperationType<{ previewId: string; gameweekId: string }, { previewId: string }>(
  'previewVideo/setPreviewViewed',
);
registerUserChanges(setPreviewViewed.fulfilled);
