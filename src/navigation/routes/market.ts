import type { Routes } from '@/navigation/route';

export const market: Routes = {
  MarketPage: { tabs: ['MarketNavigator'], screen: () => require('@/screens/market/MarketPage').MarketPage },
};
