import { PickScorePrices } from '@/constants/analysis';
import { ALL_STAR } from '@/i18n/competitionOptions';
import type { PickScoresFilters, PickScoresPreferences } from '@/records/analysis';
import { getUpperBound } from '@/utils/prices';

const ALL_POSITIONS = ['forward', 'midfielder', 'defender', 'goalkeeper'];

/** Players are filtered by the price that is shown of them. */
const getPriceFilter = (filters: PickScoresFilters, shown: PickScorePrices) =>
  shown === PickScorePrices.Floor
    ? { isOn: filters.floorPriceFilter, range: filters.floorPriceRange }
    : { isOn: filters.latestPriceFilter, range: filters.latestPriceRange };

/** What follows the gameweek in the address of the pick scores. Prices are typed by the manager. */
export const getPickScoresQuery = (
  filters: PickScoresFilters,
  { localCurrency, priceDisplayed, scarcities }: PickScoresPreferences,
  competitions: readonly string[],
): string => {
  const { costRange, footballPositions, playerStatusProbability } = filters;
  const price = getPriceFilter(filters, priceDisplayed);
  const each = (name: string, values: readonly string[]) => values.map((value) => `&${name}=${value}`).join('');
  const range = (name: string, [from, to]: readonly (string | number)[]) =>
    `&${name}From=${encodeURIComponent(from ?? '')}&${name}To=${encodeURIComponent(to ?? '')}`;
  return [
    range('cost', costRange),
    `&currency=${localCurrency}`,
    each('position', footballPositions.length ? footballPositions : ALL_POSITIONS),
    each('scarcity', scarcities.map(encodeURIComponent)),
    price.isOn && range(priceDisplayed, [price.range[0], getUpperBound(price.range[1])]),
    each('reliabilityLevel', filters.trustIndicator),
    each('projectionStatus', filters.playerStatus),
    filters.playerStatus.length &&
      range(
        'cumulativeProbability',
        playerStatusProbability.map((percent) => percent / 100),
      ),
    !competitions.includes(ALL_STAR) && each('competitionsEligible', competitions),
  ]
    .filter(Boolean)
    .join('');
};
