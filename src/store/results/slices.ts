import { emptied } from '@/store/signOut';
import { baseballLineupsSlice, basketballLineupsPageSlice } from './americanLineupsScreenSlices';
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
  baseballLineups: emptied(baseballLineupsSlice),
  baseballLineupsResults: emptied(baseballLineupsResultsSlice),
  baseballLineupsRewards: emptied(baseballLineupsRewardsSlice),
  basketballLineups: emptied(basketballLineupsSlice),
  basketballLineupsPage: emptied(basketballLineupsPageSlice),
  basketballLineupsRewards: emptied(basketballLineupsRewardsSlice),
  footballLineups: emptied(footballLineupsSlice),
  footballLineupsResults: emptied(footballLineupsResultsSlice),
  footballLineupsResultsScreen: emptied(footballLineupsResultsScreenSlice),
  leaderboards: emptied(leaderboardsSlice),
  leagueLeaderboards: emptied(leagueLeaderboardsSlice),
  longTermLeaderboards: emptied(longTermLeaderboardsSlice),
  longTermLeagues: emptied(longTermLeaguesSlice),
  managerLineupsResultsScreen: emptied(managerLineupsResultsScreenSlice),
  managers: emptied(managersSlice),
  managersWatchlistEditor: emptied(managersWatchlistEditorSlice),
  searchedManagers: emptied(searchedManagersSlice),
};
