import { useGetDisplayableBonus } from './useGetDisplayableBonus';

/** Returns the bonus of a multiplier, such as "5%". */
export const useDisplayableBonus = (multiplier?: string, extra?: number) => useGetDisplayableBonus()(multiplier, extra);
