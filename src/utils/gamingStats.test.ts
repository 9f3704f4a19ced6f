import type { GamingRewardCardRecord, RewardsGraphEntryRecord } from '@/records/gamingStats';
import {
  countRewardCardsByScarcity,
  getGameweekRewardsInPeriod,
  getFilteredRewardCards,
  getPeriodAfter,
  getRewardBars,
  getRewardTotals,
  isPeriodPast,
} from './gamingStats';

const createRewardCard = (Scarcity: string, tier: number | undefined, Rank: number) =>
  ({ card: { Scarcity }, tier, lineup: { Rank } }) as GamingRewardCardRecord;
const defaultFilters = { tiers: [], scarcities: [], rankLimits: [1, 1000], podiumOnly: false } as const;

test.each([
  ['nothing', {}, [1, 3, 15, 1500]],
  ['a scarcity', { scarcities: ['RARE'] }, [1, 15]],
  ['a tier, without those that start with the same digit', { tiers: ['1'] }, [3]],
  ['tier 0, which the server may leave out', { tiers: ['0'] }, [1]],
  ['the podium, ignoring the rank limits', { podiumOnly: true, rankLimits: [10, 20] }, [1, 3]],
  ['ranks', { rankLimits: [3, 15] }, [3, 15]],
] as const)('filters reward cards by %s', (_, overrides, ranks) => {
  const cards = [
    createRewardCard('RARE', undefined, 1),
    createRewardCard('LIMITED', 1, 3),
    createRewardCard('RARE', 12, 15),
    createRewardCard('UNIQUE', 2, 1500),
  ];
  const filteredCards = getFilteredRewardCards(cards, { ...defaultFilters, ...overrides });
  expect(filteredCards.map(({ lineup }) => lineup?.Rank)).toEqual(ranks);
});

const createAmounts = (eur: number) => ({ eth: eur / 1000, eur, usd: eur, gbp: eur });
/** `end` is in the device's time zone. */
const createGraphEntry = (GwNumber: number, end: Date, overrides: Partial<RewardsGraphEntryRecord> = {}) => ({
  gameweek: { GwNumber, EndDate: end.toISOString() },
  total_details: createAmounts(1),
  value_limited_then_details: createAmounts(10),
  value_limited_now_details: createAmounts(20),
  count_limited_won: 1,
  ...overrides,
});
const graph = {
  9: createGraphEntry(9, new Date(2024, 0, 3)),
  10: createGraphEntry(10, new Date(2024, 0, 31, 23, 30), {
    value_unique_then_details: createAmounts(300),
    count_unique_won: 1,
  }),
  11: createGraphEntry(11, new Date(2024, 1, 2), { total_details: undefined, count_limited_won: undefined }),
  8: createGraphEntry(8, new Date(2023, 11, 31, 23)),
  12: { total_details: createAmounts(1) } as RewardsGraphEntryRecord, // ignored because it has no gameweek
  13: { gameweek: { EndDate: '2024-01-10' } } as RewardsGraphEntryRecord, // ignored because it has no gameweek number
};
const january = { isMonthly: true, month: 0, year: 2024 };

test('returns a bar for each gameweek of a month, or for each month of a year', () => {
  const getBars = (isMonthly: boolean, isValueNow = false) =>
    getRewardBars(getGameweekRewardsInPeriod(graph, { ...january, isMonthly }), 'eur', isValueNow, isMonthly);
  const getBarValues = (bars: ReturnType<typeof getBars>) =>
    bars.map(({ gameweek, parts }) => [gameweek.GwNumber, parts.cash, parts.limited, parts.unique]);
  expect(getBarValues(getBars(true))).toEqual([
    [9, 1, 10, 0],
    [10, 1, 10, 300],
  ]);
  expect(getBarValues(getBars(false))).toEqual([
    [9, 2, 20, 300],
    [11, 0, 10, 0],
  ]);
  expect(getRewardTotals(getBars(false))).toEqual({ cash: 2, cards: 330 });
  expect(getRewardTotals(getBars(true, true))).toEqual({ cash: 2, cards: 40 });
  expect(getRewardTotals([])).toEqual({ cash: 0, cards: 0 });
});

test('treats missing numbers of cards as 0', () => {
  expect(countRewardCardsByScarcity(getGameweekRewardsInPeriod(graph, { ...january, isMonthly: false }))).toEqual([
    2, 0, 0, 1, 0,
  ]);
  expect(countRewardCardsByScarcity(getGameweekRewardsInPeriod(undefined, january))).toEqual([0, 0, 0, 0, 0]);
});

test('moves between periods across years and recognizes past periods', () => {
  expect(getPeriodAfter(january, -1)).toEqual({ month: 11, year: 2023 });
  expect(getPeriodAfter({ ...january, month: 11 }, 1)).toEqual({ month: 0, year: 2025 });
  expect(getPeriodAfter({ ...january, isMonthly: false }, -1)).toEqual({ month: 0, year: 2023 });
  const now = Number(new Date(2024, 2, 31));
  const areMonthsPast = [1, 2, 3].map((month) => isPeriodPast({ ...january, month }, now));
  const areYearsPast = [2023, 2024].map((year) => isPeriodPast({ isMonthly: false, month: 11, year }, now));
  expect([areMonthsPast, areYearsPast]).toEqual([
    [true, false, false],
    [true, false],
  ]);
});
