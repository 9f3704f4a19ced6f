import type { Rarities } from '@/constants/scarcities';
import { getRarityChartColorRefs } from '@/theme/scarcityColors';
import { useThemeColor } from './useThemeColor';

/** Returns the colors of a competition's line in a chart and of the area below it. */
export const useGetRarityChartColors = (rarity?: Rarities | null) => {
  const { colorRef, transparentColorRef } = getRarityChartColorRefs(rarity);
  return { color: useThemeColor(colorRef), transparentColor: useThemeColor(transparentColorRef) };
};
