import { Rarities } from '@/constants/scarcities';
import { getColorFromTheme, type ColorToken } from './themeColors';
import type { Themes } from './themes';

/** Prefix of a scarcity's color tokens. `multi` is for custom series and mixed rarities. */
type TokenPrefix = 'common' | 'limited' | 'rare' | 'superRare' | 'unique' | 'multi';

// The first matching pattern applies. "super_rare" is the name of a rarity, not a label, so it only matches "rare".
const LABEL_PATTERNS: [RegExp, TokenPrefix][] = [
  [/limited/i, 'limited'],
  [/super ?rare/i, 'superRare'],
  [/rare/i, 'rare'],
  [/unique/i, 'unique'],
  [/common/i, 'common'],
  [/custom ?series/i, 'multi'],
];

/** Scarcity as a label, such as "SUPER RARE", in upper or lower case. */
type Label = string | null | undefined;
const getPrefixOfLabel = (label: Label): TokenPrefix =>
  LABEL_PATTERNS.find(([pattern]) => label && pattern.test(label))?.[1] ?? 'common';

const RARITY_PREFIXES: Record<Rarities, TokenPrefix> = {
  [Rarities.Common]: 'common',
  [Rarities.Limited]: 'limited',
  [Rarities.Mix]: 'multi',
  [Rarities.Rare]: 'rare',
  [Rarities.RarePro]: 'rare',
  [Rarities.SuperRare]: 'superRare',
  [Rarities.Unique]: 'unique',
};
const getPrefixOfRarity = (rarity: Rarities | null | undefined): TokenPrefix =>
  (rarity && RARITY_PREFIXES[rarity]) || 'common';

interface GradientColorRefs {
  startColorRef: ColorToken;
  endColorRef: ColorToken;
}
interface ChartColorRefs {
  colorRef: ColorToken;
  transparentColorRef: ColorToken;
}

const getGradientColorRefs = (prefix: TokenPrefix): GradientColorRefs => ({
  startColorRef: `${prefix}LinearStart`,
  endColorRef: `${prefix}LinearEnd`,
});

const CHART_TOKEN_SUFFIXES = {
  common: 'Common',
  limited: 'Limited',
  rare: 'Rare',
  superRare: 'SuperRare',
  unique: 'Unique',
  multi: 'Multi',
} as const;
const getChartColorRefs = (prefix: TokenPrefix): ChartColorRefs => ({
  colorRef: `graphicCharts${CHART_TOKEN_SUFFIXES[prefix]}`,
  transparentColorRef: `graphicChartsTransparent${CHART_TOKEN_SUFFIXES[prefix]}`,
});

/** Color of text on a regular surface. */
export const getScarcityColorRef = (label: Label): ColorToken => `${getPrefixOfLabel(label)}OnSurfaceContainer`;
/** Color of a dim tag. `getScarcityOnDimContainerColorRef` returns the color of its content. */
export const getScarcityContainerDimColorRef = (label: Label): ColorToken =>
  `${getPrefixOfLabel(label)}ContainerDimFixed`;
export const getScarcityOnDimContainerColorRef = (label: Label): ColorToken =>
  `${getPrefixOfLabel(label)}OnDimContainerFixed`;
export const getScarcityGradientColorsRefs = (label: Label): GradientColorRefs =>
  getGradientColorRefs(getPrefixOfLabel(label));
export const getScarcityColorRefsForChart = (label: Label): ChartColorRefs =>
  getChartColorRefs(getPrefixOfLabel(label));
export const getScarcityChartColor = (label: Label, theme: Themes): string =>
  getColorFromTheme(getScarcityColorRefsForChart(label).colorRef, theme);

/** Custom series have no transparent color of their own. */
export const getScarcityTransparentContainersRefs = (label: Label): ColorToken => {
  const prefix = getPrefixOfLabel(label);
  return `${prefix === 'multi' ? 'common' : prefix}ContainerTransparent`;
};

export const getRarityColorRef = (rarity?: Rarities | null): ColorToken =>
  `${getPrefixOfRarity(rarity)}OnSurfaceContainer`;
export const getRarityGradientColorsRefs = (rarity?: Rarities | null): GradientColorRefs =>
  getGradientColorRefs(getPrefixOfRarity(rarity));
export const getRarityChartColorRefs = (rarity?: Rarities | null): ChartColorRefs =>
  getChartColorRefs(getPrefixOfRarity(rarity));

/** Colors of a dot that marks a card's scarcity or, if there is none, a competition's rarity. */
export const getScarcityDotGradientColorsRefs = (scarcity?: Label, rarity?: Rarities | null): GradientColorRefs =>
  scarcity ? getScarcityGradientColorsRefs(scarcity) : getRarityGradientColorsRefs(rarity);
