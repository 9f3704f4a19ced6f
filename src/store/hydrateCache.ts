import {
  restoreImpactPlayersFilters,
  restoreImpactPlayersTournament,
  restoreMatchupsFilters,
  restorePickScoresPreferences,
} from './analysis/restore';
import { restoreGamesPreferences } from './games/restore';
import { restoreRewardsFilters, restoreRewardsTournament } from './gameweekRewards/restore';
import { restoreGameweeks, restoreLastVersionModalUpdateShown } from './gameweeks/restore';
import { restoreLineupBuilderPreferences } from './lineupBuilder/restore';
import {
  restoreBaseballLineupsSortOrder,
  restoreBasketballLineupsSortOrder,
  restoreFootballLineupsSortOrder,
  restoreLeaderboardsTournament,
  restoreLeaderboardsShowDetails,
  restoreManagersWatchlist,
} from './results/restore';
import { restorePlayersRankingsFilters } from './scouting/restore';
import type { AppThunk } from './store';
import { restoreTheme } from './utils/restore';
import { setSplashScreenDismissed, storeHydrationCompleted } from './utils/utilsSlice';

/**
 * Steps that run one after the other, in the order of `AsyncStorageKeys`. The cached gameweeks have no key there and
 * are restored after the theme.
 */
const RESTORE_STEPS = [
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

/** Restores the preferences and gameweeks stored on the device before the first screen is shown. */
export const hydrateCache = (): AppThunk => async (dispatch) => {
  // iOS may destroy the window but keep the process alive, so the splash screen is shown again.
  dispatch(setSplashScreenDismissed(false));
  for (const step of RESTORE_STEPS) await dispatch(step);
  dispatch(storeHydrationCompleted());
};
