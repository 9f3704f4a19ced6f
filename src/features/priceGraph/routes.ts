import type { Routes } from '@/navigation/route';

export const priceGraph = {
  PriceGraph: {
    as: 'graph',
    screen: () => require('./PriceGraph').PriceGraph,
  },
  PlayerStatsPriceFilters: {
    as: 'sheet',
    screen: () => require('./PlayerStatsPriceFilters').PlayerStatsPriceFilters,
  },
} satisfies Routes;
