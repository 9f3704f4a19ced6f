import { createAction } from '@reduxjs/toolkit';
import type {
  DetailedScores,
  LineupBuilderCompetitionRecord,
  PlayerBreakdownRecord,
  TeamsStatsAnswer,
} from '@/records/lineupBuilder';
import { operationType } from '@/store/operation';

/** The odds and statistics of a gameweek's teams, and when they came. `games` is what each team plays, by team id. */
export const fetchTeamsStats = operationType<
  {
    gameweekId: string;
    gamesStats?: TeamsStatsAnswer;
    timestamp: string;
  },
  unknown
>('lineupBuilder/gamesOddsFetched');

/** The cards that may take the position that is being filled. */
export const filterPlayers = operationType<
  { footballPlayers?: { breakdown?: PlayerBreakdownRecord[]; vx5_scores_detailed?: DetailedScores } },
  { competitionId: string }
>('lineupBuilder/filterPlayers');

/** The competitions of a football draft, by whether a lineup can still be entered. */
export const fetchLineupsForPicker = operationType<
  {
    draftId: string;
    gameweekId: string;
    data: Partial<Record<`${'available' | 'unavailable'}Competitions`, LineupBuilderCompetitionRecord[]>>;
  },
  { draftId: string }
>('lineupBuilder/lineupsForPickerFetched');

/** The manager begins a football lineup: from now on it is the selected one. */
export const newEmptyLineupCreated = createAction<{
  competition: LineupBuilderCompetitionRecord;
  draftId: string;
  draftUniqueId: string;
}>('footballLineupBuilderLineups/newEmptyLineupCreated');
