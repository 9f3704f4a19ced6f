import { addDays } from 'date-fns/addDays';
import { sub } from 'date-fns/sub';
import { VX5ScorePeriods, type GraphTimeFrames } from '@/constants/playerPage';

/** Nothing older is shown. */
const FIRST_DAY = new Date(1_554_073_210_000).toISOString();

const LENGTHS = {
  '1w': { weeks: 1 },
  '1m': { months: 1 },
  '3m': { months: 3 },
  '6m': { months: 6 },
  '1y': { years: 1 },
};
const getStart = (period: keyof typeof LENGTHS | 'all' | 'All') =>
  period in LENGTHS ? sub(Date.now(), LENGTHS[period as keyof typeof LENGTHS]).toISOString() : FIRST_DAY;

/** A period of a player's prices, with its dates: it always ends tomorrow. */
export const getGraphDates = (priceGraphTimeFrame: GraphTimeFrames) => ({
  priceGraphTimeFrame,
  priceGraphStartDate: getStart(priceGraphTimeFrame),
  priceGraphEndDate: addDays(Date.now(), 1).toISOString(),
});

/** In place of a start date, where the last games are shown whenever they were. */
export const BY_GAMES = 'GW';

/** How many games the periods show that count games. */
export const GAMES_SHOWN: Partial<Record<VX5ScorePeriods, number>> = { L5: 5, L15: 15, L40: 40 };

export const getVX5ScoreGraphStartDate = (period: VX5ScorePeriods = VX5ScorePeriods['1y']): string =>
  period === 'L5' || period === 'L15' || period === 'L40' ? BY_GAMES : getStart(period);
