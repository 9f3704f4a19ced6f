import { Rarities } from '@/constants/scarcities';
import { getColorFromTheme, type ColorToken } from './themeColors';
import type { Themes } from './themes';

/** What the colour tokens of a scarcity begin with. `multi` is for custom series and mixed rarities. */
type Stem = 'common' | 'limited' | 'rare' | 'superRare' | 'unique' | 'multi';

// The first word found decides. "super_rare" is a rarity, and as a label it is rare.
const WORDS: [RegExp, Stem][] = [
  [/limited/i, 'limited'],
  [/super ?rare/i, 'superRare'],
  [/rare/i, 'rare'],
  [/unique/i, 'unique'],
  [/common/i, 'common'],
  [/custom ?series/i, 'multi'],
];

/** The label of a scarcity in any spelling. */
type Label = string | null | undefined;
const stemOfLabel = (label: Label): Stem => WORDS.find(([word]) => label && word.test(label))?.[1] ?? 'common';

const STEMS: Record<Rarities, Stem> = {
  [Rarities.Common]: 'common',
  [Rarities.Limited]: 'limited',
  [Rarities.Mix]: 'multi',
  [Rarities.Rare]: 'rare',
  [Rarities.RarePro]: 'rare',
  [Rarities.SuperRare]: 'superRare',
  [Rarities.Unique]: 'unique',
};
const stemOfRarity = (rarity: Rarities | null | undefined): Stem => (rarity && STEMS[rarity]) || 'common';

interface GradientColors {
  startColorRef: ColorToken;
  endColorRef: ColorToken;
}
interface ChartColors {
  colorRef: ColorToken;
  transparentColorRef: ColorToken;
}

const gradient = (stem: Stem): GradientColors => ({
  startColorRef: `${stem}LinearStart`,
  endColorRef: `${stem}LinearEnd`,
});

const CHART_NAMES = {
  common: 'Common',
  limited: 'Limited',
  rare: 'Rare',
  superRare: 'SuperRare',
  unique: 'Unique',
  multi: 'Multi',
} as const;
const chart = (stem: Stem): ChartColors => ({
  colorRef: `graphicCharts${CHART_NAMES[stem]}`,
  transparentColorRef: `graphicChartsTransparent${CHART_NAMES[stem]}`,
});

/** Texts and figures on an ordinary surface. */
export const getScarcityColorRef = (label: Label): ColorToken => `${stemOfLabel(label)}OnSurfaceContainer`;
/** A dim tag, and what stands on it. */
export const getScarcityContainerDimColorRef = (label: Label): ColorToken => `${stemOfLabel(label)}ContainerDimFixed`;
export const getScarcityOnDimContainerColorRef = (label: Label): ColorToken =>
  `${stemOfLabel(label)}OnDimContainerFixed`;
export const getScarcityGradientColorsRefs = (label: Label): GradientColors => gradient(stemOfLabel(label));
export const getScarcityColorRefsForChart = (label: Label): ChartColors => chart(stemOfLabel(label));
export const getScarcityChartColor = (label: Label, theme: Themes): string =>
  getColorFromTheme(getScarcityColorRefsForChart(label).colorRef, theme);

/** Custom series have no see-through colour of their own. */
export const getScarcityTransparentContainersRefs = (label: Label): ColorToken => {
  const stem = stemOfLabel(label);
  return `${stem === 'multi' ? 'common' : stem}ContainerTransparent`;
};

export const getRarityColorRef = (rarity?: Rarities | null): ColorToken => `${stemOfRarity(rarity)}OnSurfaceContainer`;
export const getRarityGradientColorsRefs = (rarity?: Rarities | null): GradientColors => gradient(stemOfRarity(rarity));
export const getRarityChartColorRefs = (rarity?: Rarities | null): ChartColors => chart(stemOfRarity(rarity));

/** A dot stands for the scarcity of a card or, without one, for the rarity of a competition. */
export const getScarcityDotGradientColorsRefs = (scarcity?: Label, rarity?: Rarities | null): GradientColors =>
  scarcity ? getScarcityGradientColorsRefs(scarcity) : getRarityGradientColorsRefs(rarity);
