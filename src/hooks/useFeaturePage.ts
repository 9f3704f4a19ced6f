import { createContext, useContext, type ComponentType } from 'react';
import type { FeaturePageProps } from '@/navigation/routeParameters';

export type FeaturePages = { [Name in keyof FeaturePageProps]: ComponentType<FeaturePageProps[Name]> };

/**
 * Pages that other features can embed. Provided by the root navigator, because only the navigation knows all features.
 */
export const FeaturePagesContext = createContext<FeaturePages | undefined>(undefined);

/**
 * Returns a page component of another feature, which is loaded when it first renders:
 * `createElement(useFeaturePage('Watchlists'))`.
 */
export const useFeaturePage = <Name extends keyof FeaturePageProps>(name: Name): FeaturePages[Name] => {
  const pages = useContext(FeaturePagesContext);
  if (!pages) throw new Error(`useFeaturePage('${name}') only works inside the root navigator`);
  return pages[name];
};
