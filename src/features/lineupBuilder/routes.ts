import type { Routes } from '@/navigation/route';

export const lineupBuilder: Routes = {
  LineupBuilder: { tabs: ['LineupBuilderNavigator'], screen: () => require('@/components/TabHome').TabHome },
  LineupHistoryLegend: {
    as: 'sheet',
    screen: () => require('./LineupHistoryLegend').LineupHistoryLegend,
  },
  LineupHistoryTierDetails: {
    as: 'sheet',
    screen: () => require('./LineupHistoryTierDetails').LineupHistoryTierDetails,
  },
};
