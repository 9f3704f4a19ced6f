import {
  restoreImpactPlayersFilters,
  restoreImpactPlayersTournament,
  restoreMatchupsFilters,
  restorePickScoresPreferences,
} from './analysis/restored';
import { restoreGamesPreferences } from './games/restored';
import { restoreRewardsFilters, restoreRewardsTournament } from './gameweekRewards/restored';
import { restoreGameweeks, restoreLastVersionModalUpdateShown } from './gameweeks/restored';
import { restoreLineupBuilderPreferences } from './lineupBuilder/restored';
import {
  restoreBaseballLineupsSortOrder,
  restoreBasketballLineupsSortOrder,
  restoreFootballLineupsSortOrder,
  restoreLeaderboardsTournament,
  restoreLeaderboardsShowDetails,
  restoreManagersWatchlist,
} from './results/restored';
import { restorePlayersRankingsFilters } from './scouting/restored';
import type { PlainOperation } from './store';
import { restoreTheme } from './utils/restored';
import { setSplashScreenDismissed, storeHydrationCompleted } from './utils/utilsSlice';

/** One after the other, in the order of `AsyncStorageKeys`; the cached gameweeks follow the theme. */
const STEPS = [
  restoreTheme,
  restoreGameweeks,
  restoreFootballLineupsSortOrder,
  restoreBasketballLineupsSortOrder,
  restoreBaseballLineupsSortOrder,
  restoreRewardsTournament,
  restoreRewardsFilters,
  restoreImpactPlayersTournament,
  restoreImpactPlayersFilters,
  restoreMatchupsFilters,
  restorePickScoresPreferences,
  restoreLeaderboardsTournament,
  restoreLeaderboardsShowDetails,
  restoreManagersWatchlist,
  restoreGamesPreferences,
  restoreLineupBuilderPreferences,
  restorePlayersRankingsFilters,
  restoreLastVersionModalUpdateShown,
];

/** Brings back what the last run has left on the phone, before the first screen shows. */
export const hydrateCache = (): PlainOperation => async (dispatch) => {
  // An iPhone can take the window from an app that lives on: the next one begins with the splash picture again.
  dispatch(setSplashScreenDismissed(false));
  for (const step of STEPS) await dispatch(step);
  dispatch(storeHydrationCompleted());
};
