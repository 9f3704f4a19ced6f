import { createContext, useContext, type ComponentType } from 'react';
import type { EmbeddedPages } from '@/navigation/routeParameters';

export type Pages = { [Name in keyof EmbeddedPages]: ComponentType<EmbeddedPages[Name]> };

/**
 * Pages that other features can embed. Provided by the root navigator, because only the navigation knows all features.
 */
export const PagesContext = createContext<Pages | undefined>(undefined);

/**
 * Returns a page component of another feature, which is loaded when it first renders:
 * `createElement(useFeaturePage('Watchlists'))`.
 */
export const useFeaturePage = <Name extends keyof EmbeddedPages>(name: Name): Pages[Name] => {
  const pages = useContext(PagesContext);
  if (!pages) throw new Error(`The page ${name} is shown outside the navigation`);
  return pages[name];
};
