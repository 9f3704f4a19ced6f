import { useGetDisplayableBonus } from './useGetDisplayableBonus';

/** Converts a card's multiplier to a bonus: "1.05" gives "5%". `extra` is added to the bonus, also in percent. */
export const useDisplayableBonus = (multiplier?: string, extra?: number) => useGetDisplayableBonus()(multiplier, extra);
