import type { Routes } from '@/navigation/route';

export const lineupBuilder: Routes = {
  LineupBuilder: { tabs: ['LineupBuilderNavigator'], screen: () => require('@/screens/TabHome').TabHome },
};
