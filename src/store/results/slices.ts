import { clearOnSignOut } from '@/store/signOut';
import { baseballLineupsScreenSlice, basketballLineupsScreenSlice } from './americanLineupsScreenSlices';
import {
  baseballLineupsResultsSlice,
  baseballLineupsRewardsSlice,
  basketballLineupsRewardsSlice,
  basketballLineupsSlice,
} from './americanLineupsSlices';
import { footballLineupsResultsScreenSlice } from './footballLineupsResultsScreenSlice';
import { footballLineupsResultsSlice } from './footballLineupsResultsSlice';
import { footballLineupsSlice } from './footballLineupsSlice';
import { leaderboardsSlice } from './leaderboardsSlice';
import { leagueLeaderboardsSlice, longTermLeaderboardsSlice } from './longTermLeaderboardsSlice';
import { longTermLeaguesSlice } from './longTermLeaguesSlice';
import { managerLineupsResultsScreenSlice } from './managerLineupsResultsScreenSlice';
import { managersSlice } from './managersSlice';
import { managersWatchlistEditorSlice } from './managersWatchlistEditorSlice';
import { searchedManagersSlice } from './searchedManagersSlice';

export const results = {
  baseballLineups: clearOnSignOut(baseballLineupsScreenSlice),
  baseballLineupsResults: clearOnSignOut(baseballLineupsResultsSlice),
  baseballLineupsRewards: clearOnSignOut(baseballLineupsRewardsSlice),
  basketballLineups: clearOnSignOut(basketballLineupsSlice),
  basketballLineupsPage: clearOnSignOut(basketballLineupsScreenSlice),
  basketballLineupsRewards: clearOnSignOut(basketballLineupsRewardsSlice),
  footballLineups: clearOnSignOut(footballLineupsSlice),
  footballLineupsResults: clearOnSignOut(footballLineupsResultsSlice),
  footballLineupsResultsScreen: clearOnSignOut(footballLineupsResultsScreenSlice),
  leaderboards: clearOnSignOut(leaderboardsSlice),
  leagueLeaderboards: clearOnSignOut(leagueLeaderboardsSlice),
  longTermLeaderboards: clearOnSignOut(longTermLeaderboardsSlice),
  longTermLeagues: clearOnSignOut(longTermLeaguesSlice),
  managerLineupsResultsScreen: clearOnSignOut(managerLineupsResultsScreenSlice),
  managers: clearOnSignOut(managersSlice),
  managersWatchlistEditor: clearOnSignOut(managersWatchlistEditorSlice),
  searchedManagers: clearOnSignOut(searchedManagersSlice),
};
