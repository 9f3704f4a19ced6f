import { createAction } from '@reduxjs/toolkit';
import type {
  GameweekPerformerRecord,
  ImpactPlayerResponse,
  MatchupResponse,
  PickScoreResponse,
} from '@/records/analysis';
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
   * Whether to fetch only the first rows, for the landing page. All filters except the tournament or the competitions
   * are ignored.
   */
  isLandingPage?: boolean;
  maxPlayers?: number;
}

/** As an argument, `divisionId` is a tournament's short id. In the result, it also includes the gameweek. */
export const fetchImpactPlayersForCompetition = createOperationType<
  {
    data?: ImpactPlayerResponse[];
    endReached: boolean;
    divisionId: string;
    gameweekId: string;
    isLandingPage: boolean;
    offset: number;
  },
  /** `fromStart` replaces the loaded rows. `refresh` doesn't change the request status. */
  { divisionId: string; fromStart?: boolean; refresh?: RefreshOptions } & TileOptions
>('impactPlayers/impactPlayersFetched');

export const fetchMatchupsForLeague = createOperationType<
  { data: MatchupResponse[]; gameweekNumber: number },
  TileOptions
>('matchup/matchupFetched');

export const fetchPickScores = createOperationType<
  { data?: PickScoreResponse[]; gameweekId: string },
  Pick<TileOptions, 'maxPlayers'>
>('pickScore/pickScoresFetched');

// Dispatched when the loaded rows no longer match the selected filters.
export const clearMatchups = createAction('matchups/clearMatchups');
export const clearPickScore = createAction('pickScores/clearPickScore');
