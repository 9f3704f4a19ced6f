import type { Rarities } from '@/constants/scarcities';
import { getRarityChartColorRefs } from '@/theme/scarcityColors';
import { useThemeColor } from './useThemeColor';

/** The colours of a competition's series in a chart, and of the area under it. */
export const useGetRarityChartColors = (rarity?: Rarities | null) => {
  const { colorRef, transparentColorRef } = getRarityChartColorRefs(rarity);
  return { color: useThemeColor(colorRef), transparentColor: useThemeColor(transparentColorRef) };
};
