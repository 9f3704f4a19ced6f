import { useGetDisplayableBonus } from './useGetDisplayableBonus';

/** The bonus of one multiplier: "5%". */
export const useDisplayableBonus = (multiplier?: string, extra?: number) => useGetDisplayableBonus()(multiplier, extra);
