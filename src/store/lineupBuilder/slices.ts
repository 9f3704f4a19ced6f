import { emptied } from '@/store/signOut';
import { footballDraftsSlice } from './footballDraftsSlice';
import { footballLineupBuilderLineupsSlice } from './footballLineupBuilderLineupsSlice';
import { gamesFullOddsSlice } from './gamesFullOddsSlice';
import { gamesOddsSlice } from './gamesOddsSlice';
import { lineupBuilderSlice } from './lineupBuilderSlice';
import { lineupSelectionSlice } from './lineupSelectionSlice';
import { teamsStandingsSlice } from './teamsStandingsSlice';
import { teamStatsLastUpdateTimeSlice } from './teamStatsLastUpdateTimeSlice';

export const lineupBuilder = {
  footballDrafts: emptied(footballDraftsSlice),
  footballLineupBuilderLineups: emptied(footballLineupBuilderLineupsSlice),
  gamesFullOdds: emptied(gamesFullOddsSlice),
  gamesOdds: emptied(gamesOddsSlice),
  lineupBuilder: emptied(lineupBuilderSlice),
  lineupSelection: emptied(lineupSelectionSlice),
  teamsStandings: emptied(teamsStandingsSlice),
  teamStatsLastUpdateTime: emptied(teamStatsLastUpdateTimeSlice),
};
