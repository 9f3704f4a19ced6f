import { createAction } from '@reduxjs/toolkit';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import { FootballPlayerStatsByGameRecord } from '@/records/games';
import { LandingPageAnswer } from '@/records/gameweeks';
import type { GameweekRecord, GameweekTournamentRecord, NextGameweekGames } from '@/records/gameweeks';
import { PlayerRecord } from '@/records/players';
import { TeamRecord } from '@/records/teams';
import { operationType } from '@/store/operation';
import { switches } from '@/store/switches';

export const getAllGameweeksForSport = operationType<GameweekRecord[], Sports>('fullGameweeks/gameweeksReceived');

export const updateNextGameweekGames = operationType<
  { askedAt?: number; gameweekNumber: number; nextGames: NextGameweekGames },
  number
>('gameweeks/nextFootballGameweeksReceived');

/** `scarcity` is the favourite one, from which listeners choose a tournament when theirs is not among the new ones. */
export const fetchGameweekTournaments = operationType<
  { scarcity: TradableUppercaseScarcities; tournaments: GameweekTournamentRecord[] },
  { gameweek: GameweekRecord; scarcity: TradableUppercaseScarcities; sport: Sports }
>('gameweekTournaments/fetchTournaments');

/** Whoever keeps something of the selected gameweek listens to it. */
export const selectedGameweekChanged = createAction<GameweekRecord>('gameweekCenter/selectedGameweekChanged');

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
switches(setPreviewViewed.fulfilled);
