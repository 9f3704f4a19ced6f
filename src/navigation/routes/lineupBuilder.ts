import type { Routes } from '@/navigation/route';

export const lineupBuilder: Routes = {
  LineupBuilder: { tabs: ['LineupBuilderNavigator'], screen: () => require('@/screens/TabHome').TabHome },
  LineupHistoryLegend: {
    as: 'sheet',
    screen: () => require('@/modals/lineupBuilder/LineupHistoryLegend').LineupHistoryLegend,
  },
  LineupHistoryTierDetails: {
    as: 'sheet',
    screen: () => require('@/modals/lineupBuilder/LineupHistoryTierDetails').LineupHistoryTierDetails,
  },
};
