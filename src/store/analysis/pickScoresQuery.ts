import { ALL_STAR } from '@/i18n/competitionOptions';
import type { PickScoresFilters, PickScoresPreferences } from '@/records/analysis';

const ALL_POSITIONS = ['forward', 'midfielder', 'defender', 'goalkeeper'];

/** What follows the gameweek in the address of the pick scores. Prices are typed by the manager. */
export const getPickScoresQuery = (
  filters: PickScoresFilters,
  { localCurrency, scarcities }: PickScoresPreferences,
  competitions: readonly string[],
): string => {
  const { costRange, footballPositions, floorPriceRange, latestPriceRange, playerStatusProbability } = filters;
  const each = (name: string, values: readonly string[]) => values.map((value) => `&${name}=${value}`).join('');
  const range = (name: string, [from, to]: readonly (string | number)[]) =>
    `&${name}From=${encodeURIComponent(from ?? '')}&${name}To=${encodeURIComponent(to ?? '')}`;
  return [
    range('cost', costRange),
    `&currency=${localCurrency}`,
    each('position', footballPositions.length ? footballPositions : ALL_POSITIONS),
    each('scarcity', scarcities.map(encodeURIComponent)),
    filters.floorPriceFilter && range('floorPrice', floorPriceRange),
    filters.latestPriceFilter && range('latestValuation', latestPriceRange),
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
