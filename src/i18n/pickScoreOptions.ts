import { PickScorePrices } from '@/constants/analysis';
import { FootballPositions } from '@/constants/positions';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

/** The price that the rows show. */
export const getPricesOptions = () =>
  [PickScorePrices.LatestValuation, PickScorePrices.Floor].map((value) => ({
    name: upperFirst(translate(`gwCenter.pickScore.${value}`)),
    value,
  }));

const { Defender, Forward, Goalkeeper, Midfielder } = FootballPositions;
export const getFootballPositionsForFilter = () =>
  [Defender, Forward, Goalkeeper, Midfielder].map((value) => ({
    name: upperFirst(translate(`playerPositions.${value.toLowerCase() as Lowercase<FootballPositions>}`, { count: 1 })),
    value,
  }));
