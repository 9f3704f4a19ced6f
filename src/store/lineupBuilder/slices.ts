import { clearOnSignOut } from '@/store/signOut';
import { footballDraftsSlice } from './footballDraftsSlice';
import { gamesFullOddsSlice } from './gamesFullOddsSlice';
import { gamesOddsSlice } from './gamesOddsSlice';
import { lineupBuilderDraftsSlice } from './lineupBuilderDraftsSlice';
import { lineupBuilderSlice } from './lineupBuilderSlice';
import { lineupSelectionSlice } from './lineupSelectionSlice';
import { lineupsSlice } from './lineupsSlice';
import { lineupSummarySlice } from './lineupSummarySlice';
import { teamStandingsSlice } from './teamStandingsSlice';
import { teamStatsLastUpdateTimeSlice } from './teamStatsLastUpdateTimeSlice';

export const lineupBuilder = {
  footballDrafts: clearOnSignOut(footballDraftsSlice),
  gamesFullOdds: clearOnSignOut(gamesFullOddsSlice),
  gamesOdds: clearOnSignOut(gamesOddsSlice),
  lineupBuilder: clearOnSignOut(lineupBuilderSlice),
  lineupBuilderDrafts: clearOnSignOut(lineupBuilderDraftsSlice),
  lineups: clearOnSignOut(lineupsSlice),
  lineupSelection: clearOnSignOut(lineupSelectionSlice),
  lineupSummary: clearOnSignOut(lineupSummarySlice),
  teamsStandings: clearOnSignOut(teamStandingsSlice),
  teamStatsLastUpdateTime: clearOnSignOut(teamStatsLastUpdateTimeSlice),
};
