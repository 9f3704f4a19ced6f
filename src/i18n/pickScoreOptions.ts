import { PickScorePrices } from '@/constants/analysis';
import { FootballPositions } from '@/constants/positions';
import { toOption } from './toOption';

/** Returns options for the price that the pick score rows show: the latest valuation or the floor price. */
export const getPricesOptions = () =>
  [PickScorePrices.LatestValuation, PickScorePrices.Floor].map((value) =>
    toOption(value, `gwCenter.pickScore.${value}`),
  );

const { Defender, Forward, Goalkeeper, Midfielder } = FootballPositions;
export const getFootballPositionsForFilter = () =>
  [Defender, Forward, Goalkeeper, Midfielder].map((value) =>
    toOption(value, `playerPositions.${value.toLowerCase() as Lowercase<FootballPositions>}`, { count: 1 }),
  );
