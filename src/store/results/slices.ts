import { emptied } from '@/store/signOut';
import { baseballLineupsResultsSlice } from './baseballLineupsResultsSlice';
import { basketballLineupsSlice } from './basketballLineupsSlice';
import { footballLineupsResultsScreenSlice } from './footballLineupsResultsScreenSlice';
import { footballLineupsResultsSlice } from './footballLineupsResultsSlice';
import { footballLineupsSlice } from './footballLineupsSlice';
import { leaderboardsSlice } from './leaderboardsSlice';
import { managerLineupsResultsScreenSlice } from './managerLineupsResultsScreenSlice';
import { managersSlice } from './managersSlice';

export const results = {
  baseballLineupsResults: emptied(baseballLineupsResultsSlice),
  basketballLineups: emptied(basketballLineupsSlice),
  footballLineups: emptied(footballLineupsSlice),
  footballLineupsResults: emptied(footballLineupsResultsSlice),
  footballLineupsResultsScreen: emptied(footballLineupsResultsScreenSlice),
  leaderboards: emptied(leaderboardsSlice),
  managerLineupsResultsScreen: emptied(managerLineupsResultsScreenSlice),
  managers: emptied(managersSlice),
};
