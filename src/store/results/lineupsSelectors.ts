import { selectGameweekCenterSelectedGameweekNumber } from '@/store/gameweeks/gameweekCenterSelectors';
import type { RootState } from '@/store/store';
import { baseballLineupsResultsAdapter } from './baseballLineupsResultsSlice';
import { basketballLineupsAdapter } from './basketballLineupsSlice';
import { footballLineupsResultsAdapter, getFormattedLineupsResultsId } from './footballLineupsResultsSlice';
import { footballLineupsAdapter } from './footballLineupsSlice';

const footballResults = footballLineupsResultsAdapter.getSelectors((state: RootState) => state.footballLineupsResults);

export const selectFootballLineupsSortOrder = (state: RootState) => state.footballLineupsResultsScreen.sortOrder;

export const { selectById: selectFootballLineupById } = footballLineupsAdapter.getSelectors(
  (state: RootState) => state.footballLineups,
);
export const { selectById: selectBasketballLineupById } = basketballLineupsAdapter.getSelectors(
  (state: RootState) => state.basketballLineups,
);
export const { selectById: selectBaseballLineupById } = baseballLineupsResultsAdapter.getSelectors(
  (state: RootState) => state.baseballLineupsResults,
);

/** What a manager's lineups of the selected gameweek have in common. */
export const selectFootballLineupsResults = (state: RootState, managerSlug: string) =>
  footballResults.selectById(
    state,
    getFormattedLineupsResultsId(selectGameweekCenterSelectedGameweekNumber(state), managerSlug),
  );

/** Who leaves a division; null where nobody does. */
export const selectFootballDivisionChange = (state: RootState, managerSlug: string, divisionId: string) =>
  selectFootballLineupsResults(state, managerSlug)?.divisions_change_map?.[divisionId] ?? null;

/** What more points would bring a lineup of the selected gameweek. */
export const selectNextRewardForFootballLineup = (state: RootState, managerSlug: string, lineupId: string) =>
  selectFootballLineupsResults(state, managerSlug)?.next_rewards?.[lineupId];
