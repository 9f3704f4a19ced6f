import { createAction } from '@reduxjs/toolkit';
import type { GameweekPerformerRecord, ImpactPlayerRow, MatchupRow, PickScoreRow } from '@/records/analysis';
import { createOperationType, type RefreshOptions } from '@/store/createOperation';

export const fetchGameweekPerformers = createOperationType<{ performers: GameweekPerformerRecord[] }, RefreshOptions>(
  'gameweekPerformers/fetchedGameweekPerformers',
);
export const fetchMoreGameweekPerformers = createOperationType<{
  performers: GameweekPerformerRecord[];
  endReached: boolean;
}>('gameweekPerformers/fetchedMoreGameweekPerformers');

interface TileOptions {
  /**
   * Whether to fetch only the first rows, for the landing page. They are only filtered by the selected tournament or
   * competitions.
   */
  isLandingPage?: boolean;
  maxPlayers?: number;
}

/**
 * Fetches a tournament's impact players. `divisionId` is the tournament's short id in the argument, and the gameweek's
 * id followed by the short id in the result.
 */
export const fetchImpactPlayersForCompetition = createOperationType<
  {
    data?: ImpactPlayerRow[];
    endReached: boolean;
    divisionId: string;
    gameweekId: string;
    isLandingPage: boolean;
    offset: number;
  },
  /**
   * With `fromStart`, the first page is fetched and replaces all loaded rows. With `refresh`, the request status
   * doesn't change.
   */
  { divisionId: string; fromStart?: boolean; refresh?: RefreshOptions } & TileOptions
>('impactPlayers/impactPlayersFetched');

export const fetchMatchupsForLeague = createOperationType<{ data: MatchupRow[]; gameweekNumber: number }, TileOptions>(
  'matchup/matchupFetched',
);

export const fetchPickScores = createOperationType<
  { data?: PickScoreRow[]; gameweekId: string },
  Pick<TileOptions, 'maxPlayers'>
>('pickScore/pickScoresFetched');

// Dispatched when the loaded rows no longer match the selected filters.
export const clearMatchups = createAction('matchups/clearMatchups');
export const clearPickScore = createAction('pickScores/clearPickScore');
