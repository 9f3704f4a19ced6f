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
  restoreLeaderboardTournament,
  restoreLeaderboardDetailsVisibility,
  restoreSelectedManagerWatchlist,
} from './results/restore';
import { restorePlayersRankingsFilters } from './scouting/restore';
import type { AppThunk } from './store';
import { profileLoaded } from './user/operationTypes';
import { restoreTheme } from './utils/restore';
import { selectPriceInfo } from './utils/selectors';
import { setSplashScreenDismissed, storeHydrationCompleted } from './utils/utilsSlice';

/**
 * Operations that restore stored data, one after the other in the order of `AsyncStorageKeys`. The cached gameweeks
 * have no key there and are restored after the theme.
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
  restoreLeaderboardTournament,
  restoreLeaderboardDetailsVisibility,
  restoreSelectedManagerWatchlist,
  restoreGamesPreferences,
  restoreLineupBuilderPreferences,
  restorePlayersRankingsFilters,
  restoreLastVersionModalUpdateShown,
];

/** Restores the preferences and gameweeks stored on the device before the first screen is shown. */
export const hydrateCache = (): AppThunk => async (dispatch, getState) => {
  // iOS may destroy the window but keep the process alive, so the splash screen is shown again.
  dispatch(setSplashScreenDismissed(false));
  for (const step of RESTORE_STEPS) await dispatch(step);
  // The profile sets some preferences. If it arrived first, the stored ones have just replaced them.
  const { mainCurrency, scarcity, vexaloId } = getState().user;
  if (vexaloId) dispatch(profileLoaded({ mainCurrency, priceInfo: selectPriceInfo(getState()), scarcity }));
  dispatch(storeHydrationCompleted());
};
