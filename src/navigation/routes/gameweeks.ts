import type { Routes } from '@/navigation/route';

export const gameweeks: Routes = {
  GameweekCenter: { tabs: ['GameweekCenterNavigator'], screen: () => require('@/screens/TabHome').TabHome },
};
