import { PickScorePrices } from '@/constants/analysis';
import { FootballPositions } from '@/constants/positions';
import { optionOf } from './optionOf';

/** The price that the rows show. */
export const getPricesOptions = () =>
  [PickScorePrices.LatestValuation, PickScorePrices.Floor].map((value) =>
    optionOf(value, `gwCenter.pickScore.${value}`),
  );

const { Defender, Forward, Goalkeeper, Midfielder } = FootballPositions;
export const getFootballPositionsForFilter = () =>
  [Defender, Forward, Goalkeeper, Midfielder].map((value) =>
    optionOf(value, `playerPositions.${value.toLowerCase() as Lowercase<FootballPositions>}`, { count: 1 }),
  );
