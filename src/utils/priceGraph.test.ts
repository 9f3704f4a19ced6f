import { Transactions } from '@/constants/market';
import type { PriceGraphSeriesRecord } from '@/records/priceGraph';
import {
  findNearest,
  getEffectiveStartDate,
  getFilteredPriceGraphData,
  getFormattedValuationHistoryData,
  roundPrice,
} from './priceGraph';

const day = (number: number) => `2026-12-${String(number).padStart(2, '0')}T00:00:00.000Z`;
const series = (id: Transactions, ...days: number[]) =>
  ({
    id,
    data: days.map((one) => ({ x: Date.parse(day(one)), y: one, card: {} })),
  }) as unknown as PriceGraphSeriesRecord;

test('transactions are drawn from the first day to the last, in the order of time', () => {
  const all = [
    series(Transactions['Direct offers classic'], 3),
    series(Transactions.Auctions, 11, 1, 12, 6),
    series(Transactions['Expired listings'], 2),
    { id: Transactions['Your sales'], data: null },
    { id: Transactions['Your purchases'], data: [{ x: Date.parse(day(4)), card: {} }] } as PriceGraphSeriesRecord,
  ];
  const shown = (direct: boolean, expired: boolean) =>
    getFilteredPriceGraphData(all, direct, expired, day(1), day(11)).map(({ x, y }) => [x, y]);
  expect(shown(true, false)).toEqual([
    [0, 1],
    [0.2, 3],
    [0.5, 6],
    [1, 11],
  ]);
  expect(shown(false, true).map(([, price]) => price)).toEqual([1, 2, 6, 11]);
});

test('the days of a valuation are read as text and in milliseconds', () => {
  const history = [day(3), Date.parse(day(6))].map((x) => ({ x, y: 1 }));
  expect(getFormattedValuationHistoryData(history, day(1), day(11)).map(({ x }) => x)).toEqual([0.2, 0.5]);
});

test.each([
  [day(5), [undefined, day(3), day(8), day(7)], day(8)],
  [day(9), [day(8)], day(9)],
  ['', [day(8)], ''],
])('a graph from %s, whose series begin at %j, begins at %s', (start, dates, expected) => {
  const all = dates.map((min_date) => ({ id: Transactions.Auctions, min_date }));
  expect(getEffectiveStartDate(start, all)).toBe(expected);
});

test.each([
  [{ x: 12, y: 0 }, 1],
  [{ x: 21, y: 40 }, 2],
  [{ x: 0, y: 90 }, -1], // a valuation is nearer
  [{ x: 500, y: 0 }, 3],
])('a finger at %j chooses transaction %i', (finger, expected) => {
  const transactions = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 30, y: 45 },
    { x: 31, y: 0 },
  ];
  expect(findNearest(finger, transactions, [{ x: 5, y: 100 }])).toBe(expected);
});

test.each([
  [0.00042, '0.00042'],
  [0.0123456, '0.012'],
  [12.34, '12.3'],
  [99.96, '100'],
  [1234.5, '1,235'],
  [0, '0'],
])('the price %d is written %s', (price, expected) => {
  expect(roundPrice(price, 'en-GB')).toBe(expected);
});
