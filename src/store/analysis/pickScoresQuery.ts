import { PickScorePrices } from '@/constants/analysis';
import { ALL_STAR } from '@/i18n/competitionOptions';
import type { PickScoresFilters, PickScoresPreferences } from '@/records/analysis';
import { getUpperPriceBound } from '@/utils/prices';

const ALL_POSITIONS = ['forward', 'midfielder', 'defender', 'goalkeeper'];

/** Returns the filter for the displayed price, which is the only price filter that applies. */
const getPriceFilter = (filters: PickScoresFilters, priceDisplayed: PickScorePrices) =>
  priceDisplayed === PickScorePrices.Floor
    ? { isOn: filters.floorPriceFilter, range: filters.floorPriceRange }
    : { isOn: filters.latestPriceFilter, range: filters.latestPriceRange };

/** Returns all query parameters except the gameweek. Prices are encoded because the user types them. */
export const getPickScoresQuery = (
  filters: PickScoresFilters,
  { localCurrency, priceDisplayed, scarcities }: PickScoresPreferences,
  competitions: readonly string[],
): string => {
  const { costRange, footballPositions, playerStatusProbability } = filters;
  const priceFilter = getPriceFilter(filters, priceDisplayed);
  const toListParameters = (name: string, values: readonly string[]) =>
    values.map((value) => `&${name}=${value}`).join('');
  const toRangeParameters = (name: string, [from, to]: readonly (string | number)[]) =>
    `&${name}From=${encodeURIComponent(from ?? '')}&${name}To=${encodeURIComponent(to ?? '')}`;
  return [
    toRangeParameters('cost', costRange),
    `&currency=${localCurrency}`,
    toListParameters('position', footballPositions.length ? footballPositions : ALL_POSITIONS),
    toListParameters('scarcity', scarcities.map(encodeURIComponent)),
    priceFilter.isOn &&
      toRangeParameters(priceDisplayed, [priceFilter.range[0], getUpperPriceBound(priceFilter.range[1])]),
    toListParameters('reliabilityLevel', filters.trustIndicator),
    toListParameters('projectionStatus', filters.playerStatus),
    filters.playerStatus.length &&
      toRangeParameters(
        'cumulativeProbability',
        playerStatusProbability.map((percent) => percent / 100),
      ),
    !competitions.includes(ALL_STAR) && toListParameters('competitionsEligible', competitions),
  ]
    .filter(Boolean)
    .join('');
};
