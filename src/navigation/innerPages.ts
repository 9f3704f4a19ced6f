import { createElement, type ComponentType } from 'react';
import { gamesPages } from '@/features/games/routes';
import { leaderboardsPages } from '@/features/leaderboards/routes';
import { managersPages } from '@/features/managers/routes';
import { priceAlertsPages } from '@/features/priceAlerts/routes';
import { resultsPages } from '@/features/results/routes';
import { watchlistsPages } from '@/features/watchlists/routes';
import type { Pages } from '@/hooks/usePage';
import type { PageLoaders } from './route';

const loaders: Required<PageLoaders> = {
  ...gamesPages,
  ...leaderboardsPages,
  ...managersPages,
  ...priceAlertsPages,
  ...resultsPages,
  ...watchlistsPages,
};

// Each page states its own props.
const whenDrawn = ([name, load]: [string, () => unknown]) => [
  name,
  (props: object) => createElement(load() as ComponentType, props),
];
// Made once: a component made while rendering would lose its state.
export const innerPages = Object.fromEntries(Object.entries(loaders).map(whenDrawn)) as Pages;
