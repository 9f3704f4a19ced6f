import { emptied } from '@/store/signOut';
import { footballDraftsSlice } from './footballDraftsSlice';
import { gamesFullOddsSlice } from './gamesFullOddsSlice';
import { gamesOddsSlice } from './gamesOddsSlice';
import { lineupBuilderDraftsSlice } from './lineupBuilderDraftsSlice';
import { lineupBuilderSlice } from './lineupBuilderSlice';
import { lineupSelectionSlice } from './lineupSelectionSlice';
import { lineupsSlice } from './lineupsSlice';
import { lineupSummarySlice } from './lineupSummarySlice';
import { teamsStandingsSlice } from './teamsStandingsSlice';
import { teamStatsLastUpdateTimeSlice } from './teamStatsLastUpdateTimeSlice';

export const lineupBuilder = {
  footballDrafts: emptied(footballDraftsSlice),
  gamesFullOdds: emptied(gamesFullOddsSlice),
  gamesOdds: emptied(gamesOddsSlice),
  lineupBuilder: emptied(lineupBuilderSlice),
  lineupBuilderDrafts: emptied(lineupBuilderDraftsSlice),
  lineups: emptied(lineupsSlice),
  lineupSelection: emptied(lineupSelectionSlice),
  lineupSummary: emptied(lineupSummarySlice),
  teamsStandings: emptied(teamsStandingsSlice),
  teamStatsLastUpdateTime: emptied(teamStatsLastUpdateTimeSlice),
};
