import { createElement, type ComponentType } from 'react';
import { watchlistsPages } from '@/features/watchlists/routes';
import type { Pages } from '@/hooks/usePage';
import type { PageLoaders } from './route';

const loaders: Required<PageLoaders> = {
  ...watchlistsPages,
};

const whenDrawn = ([name, load]: [string, () => ComponentType<object>]) => [
  name,
  (props: object) => createElement(load(), props),
];
// Made once: a component made while rendering would lose its state.
export const innerPages = Object.fromEntries(Object.entries(loaders).map(whenDrawn)) as Pages;
