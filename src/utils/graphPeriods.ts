import { addDays } from 'date-fns/addDays';
import { sub } from 'date-fns/sub';
import { VX5ScorePeriods, type GraphTimeFrames } from '@/constants/playerPage';

/** Start date of graphs that aren't limited to a period. Older data isn't shown. */
const ALL_TIME_START_DATE = new Date(1_554_073_210_000).toISOString(); // March 31, 2019

const PERIOD_DURATIONS = {
  '1w': { weeks: 1 },
  '1m': { months: 1 },
  '3m': { months: 3 },
  '6m': { months: 6 },
  '1y': { years: 1 },
};
const getPeriodStartDate = (period: keyof typeof PERIOD_DURATIONS | 'all' | 'All') =>
  period in PERIOD_DURATIONS
    ? sub(Date.now(), PERIOD_DURATIONS[period as keyof typeof PERIOD_DURATIONS]).toISOString()
    : ALL_TIME_START_DATE;

/** Returns the time frame of a player's price graph, with its start and end date. All time frames end tomorrow. */
export const getPriceGraphDates = (priceGraphTimeFrame: GraphTimeFrames) => ({
  priceGraphTimeFrame,
  priceGraphStartDate: getPeriodStartDate(priceGraphTimeFrame),
  priceGraphEndDate: addDays(Date.now(), 1).toISOString(),
});

/** Used in place of a start date if the graph shows a player's last games instead of a period of time. */
export const LAST_GAMES_MARKER = 'GW';

/** Number of games in the periods that are measured in games. */
export const GAME_COUNT_BY_PERIOD: Partial<Record<VX5ScorePeriods, number>> = { L5: 5, L15: 15, L40: 40 };

export const getVX5ScoreGraphStartDate = (period: VX5ScorePeriods = VX5ScorePeriods['1y']): string =>
  period === 'L5' || period === 'L15' || period === 'L40' ? LAST_GAMES_MARKER : getPeriodStartDate(period);
