import { createElement, type ComponentType } from 'react';
import { gamesPages } from '@/features/games/routes';
import { leaderboardsPages } from '@/features/leaderboards/routes';
import { managersPages } from '@/features/managers/routes';
import { priceAlertsPages } from '@/features/priceAlerts/routes';
import { resultsPages } from '@/features/results/routes';
import { watchlistsPages } from '@/features/watchlists/routes';
import type { FeaturePages } from '@/hooks/useFeaturePage';
import type { FeaturePageLoaders } from './route';

const pageLoaders: Required<FeaturePageLoaders> = {
  ...gamesPages,
  ...leaderboardsPages,
  ...managersPages,
  ...priceAlertsPages,
  ...resultsPages,
  ...watchlistsPages,
};

// Returns an entry whose component loads the page when it is first rendered. Its props aren't typed here, because every
// page has different ones.
const toLazyPageEntry = ([name, load]: [string, () => unknown]) => [
  name,
  (props: object) => createElement(load() as ComponentType, props),
];
// Page components by name. They are created only once, because a component created during rendering would lose its
// state.
export const featurePages = Object.fromEntries(Object.entries(pageLoaders).map(toLazyPageEntry)) as FeaturePages;
