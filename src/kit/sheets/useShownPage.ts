import { createContext, use, useEffect, type EffectCallback } from 'react';

/** Whether the page around is the one on show; a sheet without pages has only such. */
export const IsPageShown = createContext(true);

/** Runs an effect of a scroll view while its page is on show: only that one hands the finger over to the sheet. */
export const useShownPage = (effect: EffectCallback) => {
  const isShown = use(IsPageShown);
  useEffect(() => (isShown ? effect() : undefined), [effect, isShown]);
};
