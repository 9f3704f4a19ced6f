import { MatchupsSortOrder, MatchupsTabs } from '@/constants/analysis';
import type { TextKey } from '@/i18n/translate';

type SortOrderPair = readonly [ascending: MatchupsSortOrder, descending: MatchupsSortOrder];
const Order = MatchupsSortOrder;
/** The columns of each tab, with their titles and sort orders. */
export const MATCHUP_COLUMNS: Record<MatchupsTabs, readonly (readonly [title: TextKey, orders: SortOrderPair])[]> = {
  [MatchupsTabs.Odds]: [
    ['gwCenter.matchups.legendTitle.win', [Order.WIN_ACS, Order.WIN_DESC]],
    ['gwCenter.matchups.legendTitle.cs', [Order.CS_ASC, Order.CS_DESC]],
    ['gwCenter.matchups.legendTitle.gs', [Order.GS_ASC, Order.GS_DESC]],
    ['gwCenter.matchups.legendTitle.ga', [Order.GA_ASC, Order.GA_DESC]],
  ],
  [MatchupsTabs.OppScore]: [
    ['gwCenter.matchups.legendTitle.gk', [Order.OPP_GK_ASC, Order.OPP_GK_DESC]],
    ['gwCenter.matchups.legendTitle.def', [Order.OPP_DEF_ASC, Order.OPP_DEF_DESC]],
    ['gwCenter.matchups.legendTitle.mid', [Order.OPP_MID_ASC, Order.OPP_MID_DESC]],
    ['gwCenter.matchups.legendTitle.fw', [Order.OPP_FW_ASC, Order.OPP_FW_DESC]],
  ],
  [MatchupsTabs.MatchupInd]: [
    ['gwCenter.matchups.legendTitle.gk', [Order.IND_GK_ASC, Order.IND_GK_DESC]],
    ['gwCenter.matchups.legendTitle.def', [Order.IND_DEF_ASC, Order.IND_DEF_DESC]],
    ['gwCenter.matchups.legendTitle.mid', [Order.IND_MID_ASC, Order.IND_MID_DESC]],
    ['gwCenter.matchups.legendTitle.fw', [Order.IND_FW_ASC, Order.IND_FW_DESC]],
  ],
};
