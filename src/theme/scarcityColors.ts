import { Rarities } from '@/constants/scarcities';
import { getColorFromTheme, type ColorToken } from './themeColors';
import type { Themes } from './themes';

/** Prefix of a scarcity's color tokens. `multi` is for custom series and mixed rarities. */
type TokenPrefix = 'common' | 'limited' | 'rare' | 'superRare' | 'unique' | 'multi';

// Patterns that map a scarcity label to its token prefix. The first match applies. "super_rare" is the name of a
// rarity, not a label, so it only matches "rare".
const SCARCITY_LABEL_PATTERNS: [RegExp, TokenPrefix][] = [
  [/limited/i, 'limited'],
  [/super ?rare/i, 'superRare'],
  [/rare/i, 'rare'],
  [/unique/i, 'unique'],
  [/common/i, 'common'],
  [/custom ?series/i, 'multi'],
];

/** Scarcity label, such as "SUPER RARE", in upper or lower case. */
type Label = string | null | undefined;
const getTokenPrefixForLabel = (label: Label): TokenPrefix =>
  SCARCITY_LABEL_PATTERNS.find(([pattern]) => label && pattern.test(label))?.[1] ?? 'common';

const TOKEN_PREFIX_BY_RARITY: Record<Rarities, TokenPrefix> = {
  [Rarities.Common]: 'common',
  [Rarities.Limited]: 'limited',
  [Rarities.Mix]: 'multi',
  [Rarities.Rare]: 'rare',
  [Rarities.RarePro]: 'rare',
  [Rarities.SuperRare]: 'superRare',
  [Rarities.Unique]: 'unique',
};
const getTokenPrefixForRarity = (rarity: Rarities | null | undefined): TokenPrefix =>
  (rarity && TOKEN_PREFIX_BY_RARITY[rarity]) || 'common';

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

/** Color of text and progress bars on a regular surface. */
export const getScarcityColorRef = (label: Label): ColorToken => `${getTokenPrefixForLabel(label)}OnSurfaceContainer`;
/** Background color of a dim tag. `getScarcityOnDimContainerColorRef` returns the color of the tag's content. */
export const getScarcityContainerDimColorRef = (label: Label): ColorToken =>
  `${getTokenPrefixForLabel(label)}ContainerDimFixed`;
export const getScarcityOnDimContainerColorRef = (label: Label): ColorToken =>
  `${getTokenPrefixForLabel(label)}OnDimContainerFixed`;
export const getScarcityGradientColorsRefs = (label: Label): GradientColorRefs =>
  getGradientColorRefs(getTokenPrefixForLabel(label));
export const getScarcityColorRefsForChart = (label: Label): ChartColorRefs =>
  getChartColorRefs(getTokenPrefixForLabel(label));
export const getScarcityChartColor = (label: Label, theme: Themes): string =>
  getColorFromTheme(getScarcityColorRefsForChart(label).colorRef, theme);

/**
 * Returns a translucent background color. Custom series use the color of common cards, because they have none of their
 * own.
 */
export const getScarcityTransparentContainersRefs = (label: Label): ColorToken => {
  const prefix = getTokenPrefixForLabel(label);
  return `${prefix === 'multi' ? 'common' : prefix}ContainerTransparent`;
};

export const getRarityColorRef = (rarity?: Rarities | null): ColorToken =>
  `${getTokenPrefixForRarity(rarity)}OnSurfaceContainer`;
export const getRarityGradientColorsRefs = (rarity?: Rarities | null): GradientColorRefs =>
  getGradientColorRefs(getTokenPrefixForRarity(rarity));
export const getRarityChartColorRefs = (rarity?: Rarities | null): ChartColorRefs =>
  getChartColorRefs(getTokenPrefixForRarity(rarity));

/** Returns the gradient colors of a dot that marks a card's scarcity or, if there is none, a competition's rarity. */
export const getScarcityDotGradientColorsRefs = (scarcity?: Label, rarity?: Rarities | null): GradientColorRefs =>
  scarcity ? getScarcityGradientColorsRefs(scarcity) : getRarityGradientColorsRefs(rarity);
