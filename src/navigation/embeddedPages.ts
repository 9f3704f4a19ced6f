import { createElement, type ComponentType } from 'react';
import { gamesPages } from '@/features/games/routes';
import { leaderboardsPages } from '@/features/leaderboards/routes';
import { managersPages } from '@/features/managers/routes';
import { priceAlertsPages } from '@/features/priceAlerts/routes';
import { resultsPages } from '@/features/results/routes';
import { watchlistsPages } from '@/features/watchlists/routes';
import type { Pages } from '@/hooks/useFeaturePage';
import type { PageLoaders } from './route';

const pageLoaders: Required<PageLoaders> = {
  ...gamesPages,
  ...leaderboardsPages,
  ...managersPages,
  ...priceAlertsPages,
  ...resultsPages,
  ...watchlistsPages,
};

// Loads the page when it is first rendered. Its props aren't typed here, because every page has different ones.
const toLazyPageEntry = ([name, load]: [string, () => unknown]) => [
  name,
  (props: object) => createElement(load() as ComponentType, props),
];
// Created once, because a component created during rendering would lose its state.
export const embeddedPages = Object.fromEntries(Object.entries(pageLoaders).map(toLazyPageEntry)) as Pages;
