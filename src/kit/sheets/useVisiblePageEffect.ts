import { createContext, use, useEffect, type EffectCallback } from 'react';

/** Whether the surrounding page is visible. Always true in a sheet without pages. */
export const PageVisibilityContext = createContext(true);

/**
 * `focusHook` for a sheet's scroll views. Runs the effect only while the scroll view's page is visible, so that hidden
 * pages don't control how the sheet is dragged.
 */
export const useVisiblePageEffect = (effect: EffectCallback) => {
  const isVisible = use(PageVisibilityContext);
  useEffect(() => (isVisible ? effect() : undefined), [effect, isVisible]);
};
