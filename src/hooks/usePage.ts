import { createContext, useContext, type ComponentType } from 'react';
import type { InnerPages } from '@/navigation/routeParameters';

export type Pages = { [Name in keyof InnerPages]: ComponentType<InnerPages[Name]> };

/** Navigation fills it: it alone knows every feature. */
export const PagesContext = createContext<Pages | undefined>(undefined);

/**
 * A page of another feature, loaded when it is first drawn: `createElement(usePage('Watchlists'), { modifyScrollY })`.
 */
export const usePage = <Name extends keyof InnerPages>(name: Name): Pages[Name] => {
  const pages = useContext(PagesContext);
  if (!pages) throw new Error(`The page ${name} is shown outside the navigation`);
  return pages[name];
};
