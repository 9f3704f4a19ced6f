import type { GamingRewardCardRecord, RewardsGraphEntryRecord } from '@/records/gamingStats';
import {
  countRewardCards,
  getEntriesOfPeriod,
  getFilteredRewardCards,
  getPeriodAfter,
  getRewardBars,
  getRewardTotals,
  isPast,
} from './gamingStats';

const cardOf = (Scarcity: string, tier: number | undefined, Rank: number) =>
  ({ card: { Scarcity }, tier, lineup: { Rank } }) as GamingRewardCardRecord;
const filters = { tiers: [], scarcities: [], rankLimits: [1, 1000], podiumOnly: false } as const;

test.each([
  ['nothing', {}, [1, 3, 15, 1500]],
  ['a scarcity', { scarcities: ['RARE'] }, [1, 15]],
  ['a tier, not one that begins alike', { tiers: ['1'] }, [3]],
  ['the tier 0, which is left out', { tiers: ['0'] }, [1]],
  ['the podium, whatever the limits', { podiumOnly: true, rankLimits: [10, 20] }, [1, 3]],
  ['ranks', { rankLimits: [3, 15] }, [3, 15]],
] as const)('reward cards are filtered by %s', (_, changes, ranks) => {
  const cards = [
    cardOf('RARE', undefined, 1),
    cardOf('LIMITED', 1, 3),
    cardOf('RARE', 12, 15),
    cardOf('UNIQUE', 2, 1500),
  ];
  const shown = getFilteredRewardCards(cards, { ...filters, ...changes });
  expect(shown.map(({ lineup }) => lineup?.Rank)).toEqual(ranks);
});

const amount = (eur: number) => ({ eth: eur / 1000, eur, usd: eur, gbp: eur });
/** Its end is a time of the device. */
const entryOf = (GwNumber: number, end: Date, changes: Partial<RewardsGraphEntryRecord> = {}) => ({
  gameweek: { GwNumber, EndDate: end.toISOString() },
  total_details: amount(1),
  value_limited_then_details: amount(10),
  value_limited_now_details: amount(20),
  count_limited_won: 1,
  ...changes,
});
const graph = {
  9: entryOf(9, new Date(2024, 0, 3)),
  10: entryOf(10, new Date(2024, 0, 31, 23, 30), { value_unique_then_details: amount(300), count_unique_won: 1 }),
  11: entryOf(11, new Date(2024, 1, 2), { total_details: undefined, count_limited_won: undefined }),
  8: entryOf(8, new Date(2023, 11, 31, 23)),
  12: { total_details: amount(1) } as RewardsGraphEntryRecord, // of nobody knows when
  13: { gameweek: { EndDate: '2024-01-10' } } as RewardsGraphEntryRecord, // of nobody knows which gameweek
};
const january = { isMonthly: true, month: 0, year: 2024 };

test('a month has a bar for each gameweek that ended in it, a year one for each month', () => {
  const barsOf = (isMonthly: boolean, isValueNow = false) =>
    getRewardBars(getEntriesOfPeriod(graph, { ...january, isMonthly }), 'eur', isValueNow, isMonthly);
  const heights = (bars: ReturnType<typeof barsOf>) =>
    bars.map(({ gameweek, parts }) => [gameweek.GwNumber, parts.cash, parts.limited, parts.unique]);
  expect(heights(barsOf(true))).toEqual([
    [9, 1, 10, 0],
    [10, 1, 10, 300],
  ]);
  expect(heights(barsOf(false))).toEqual([
    [9, 2, 20, 300],
    [11, 0, 10, 0],
  ]);
  expect(getRewardTotals(barsOf(false))).toEqual({ cash: 2, cards: 330 });
  expect(getRewardTotals(barsOf(true, true))).toEqual({ cash: 2, cards: 40 });
  expect(getRewardTotals([])).toEqual({ cash: 0, cards: 0 });
});

test('cards that an entry does not count are none', () => {
  expect(countRewardCards(getEntriesOfPeriod(graph, { ...january, isMonthly: false }))).toEqual([2, 0, 0, 1, 0]);
  expect(countRewardCards(getEntriesOfPeriod(undefined, january))).toEqual([0, 0, 0, 0, 0]);
});

test('periods go on over the turn of the year, up to the current one', () => {
  expect(getPeriodAfter(january, -1)).toEqual({ month: 11, year: 2023 });
  expect(getPeriodAfter({ ...january, month: 11 }, 1)).toEqual({ month: 0, year: 2025 });
  expect(getPeriodAfter({ ...january, isMonthly: false }, -1)).toEqual({ month: 0, year: 2023 });
  const now = Number(new Date(2024, 2, 31));
  const pasts = [1, 2, 3].map((month) => isPast({ ...january, month }, now));
  const years = [2023, 2024].map((year) => isPast({ isMonthly: false, month: 11, year }, now));
  expect([pasts, years]).toEqual([
    [true, false, false],
    [true, false],
  ]);
});
