import { createAction } from '@reduxjs/toolkit';
import type { GameweekPerformerRecord, ImpactPlayerAnswer, MatchupAnswer, PickScoreAnswer } from '@/records/analysis';
import { operationType, type Refresh } from '@/store/operation';

export const fetchGameweekPerformers = operationType<{ performers: GameweekPerformerRecord[] }, Refresh>(
  'gameweekPerformers/fetchedGameweekPerformers',
);
export const fetchMoreGameweekPerformers = operationType<{
  performers: GameweekPerformerRecord[];
  endReached: boolean;
}>('gameweekPerformers/fetchedMoreGameweekPerformers');

interface ForTile {
  /** For the landing page: the first few of the chosen tournament or competitions, whatever the other filters say. */
  isLandingPage?: boolean;
  maxPlayers?: number;
}

/** Asked with a tournament's short id, answered with the one that is only good in this gameweek. */
export const fetchImpactPlayersForCompetition = operationType<
  {
    data?: ImpactPlayerAnswer[];
    endReached: boolean;
    divisionId: string;
    gameweekId: string;
    isLandingPage: boolean;
    offset: number;
  },
  /** `fromStart` replaces the rows that are held, and `refresh` leaves what is said of the last question. */
  { divisionId: string; fromStart?: boolean; refresh?: Refresh } & ForTile
>('impactPlayers/impactPlayersFetched');

export const fetchMatchupsForLeague = operationType<{ data: MatchupAnswer[]; gameweekNumber: number }, ForTile>(
  'matchup/matchupFetched',
);

export const fetchPickScores = operationType<
  { data?: PickScoreAnswer[]; gameweekId: string },
  Pick<ForTile, 'maxPlayers'>
>('pickScore/pickScoresFetched');

// Nothing that is held fits what the manager has chosen by now.
export const clearMatchups = createAction('matchups/clearMatchups');
export const clearPickScore = createAction('pickScores/clearPickScore');
