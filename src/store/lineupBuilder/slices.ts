import { emptied } from '@/store/signOut';
import { footballDraftsSlice } from './footballDraftsSlice';
import { footballLineupBuilderLineupsSlice } from './footballLineupBuilderLineupsSlice';
import { gamesFullOddsSlice } from './gamesFullOddsSlice';
import { gamesOddsSlice } from './gamesOddsSlice';
import { lineupBuilderDraftsSlice } from './lineupBuilderDraftsSlice';
import { lineupBuilderLineupsSlice } from './lineupBuilderLineupsSlice';
import { lineupBuilderSlice } from './lineupBuilderSlice';
import { lineupSelectionSlice } from './lineupSelectionSlice';
import { lineupSummarySlice } from './lineupSummarySlice';
import { playersBreakdownsSlice } from './playersBreakdownsSlice';
import { teamsStandingsSlice } from './teamsStandingsSlice';
import { teamStatsLastUpdateTimeSlice } from './teamStatsLastUpdateTimeSlice';

export const lineupBuilder = {
  footballDrafts: emptied(footballDraftsSlice),
  footballLineupBuilderLineups: emptied(footballLineupBuilderLineupsSlice),
  gamesFullOdds: emptied(gamesFullOddsSlice),
  gamesOdds: emptied(gamesOddsSlice),
  lineupBuilder: emptied(lineupBuilderSlice),
  lineupBuilderDrafts: emptied(lineupBuilderDraftsSlice),
  lineupBuilderLineups: emptied(lineupBuilderLineupsSlice),
  lineupSelection: emptied(lineupSelectionSlice),
  lineupSummary: emptied(lineupSummarySlice),
  playersBreakdowns: emptied(playersBreakdownsSlice),
  teamsStandings: emptied(teamsStandingsSlice),
  teamStatsLastUpdateTime: emptied(teamStatsLastUpdateTimeSlice),
};
