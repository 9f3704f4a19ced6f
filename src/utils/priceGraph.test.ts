import { Transactions } from '@/constants/market';
import type { PriceGraphSeriesRecord } from '@/records/priceGraph';
import {
  findNearestTransactionIndex,
  getEffectiveStartDate,
  getFilteredPriceGraphData,
  getFormattedValuationHistoryData,
  roundPrice,
} from './priceGraph';

const toIsoDate = (day: number) => `2026-12-${String(day).padStart(2, '0')}T00:00:00.000Z`;
const createSeries = (id: Transactions, ...days: number[]) =>
  ({
    id,
    data: days.map((day) => ({ x: Date.parse(toIsoDate(day)), y: day, card: {} })),
  }) as unknown as PriceGraphSeriesRecord;

test('returns the transactions between two dates in chronological order', () => {
  const allSeries = [
    createSeries(Transactions['Direct offers classic'], 3),
    createSeries(Transactions.Auctions, 11, 1, 12, 6),
    createSeries(Transactions['Expired listings'], 2),
    { id: Transactions['Your sales'], data: null },
    { id: Transactions['Your purchases'], data: [{ x: Date.parse(toIsoDate(4)), card: {} }] } as PriceGraphSeriesRecord,
  ];
  const getVisiblePoints = (showDirectOffers: boolean, showExpiredListings: boolean) =>
    getFilteredPriceGraphData(allSeries, showDirectOffers, showExpiredListings, toIsoDate(1), toIsoDate(11)).map(
      ({ x, y }) => [x, y],
    );
  expect(getVisiblePoints(true, false)).toEqual([
    [0, 1],
    [0.2, 3],
    [0.5, 6],
    [1, 11],
  ]);
  expect(getVisiblePoints(false, true).map(([, price]) => price)).toEqual([1, 2, 6, 11]);
});

test('accepts the dates of valuations as text and in milliseconds', () => {
  const history = [toIsoDate(3), Date.parse(toIsoDate(6))].map((x) => ({ x, y: 1 }));
  expect(getFormattedValuationHistoryData(history, toIsoDate(1), toIsoDate(11)).map(({ x }) => x)).toEqual([0.2, 0.5]);
});

test.each([
  [toIsoDate(5), [undefined, toIsoDate(3), toIsoDate(8), toIsoDate(7)], toIsoDate(8)],
  [toIsoDate(9), [toIsoDate(8)], toIsoDate(9)],
  ['', [toIsoDate(8)], ''],
])('a graph from %s, with series from %j, starts at %s', (start, dates, expected) => {
  const allSeries = dates.map((min_date) => ({ id: Transactions.Auctions, min_date }));
  expect(getEffectiveStartDate(start, allSeries)).toBe(expected);
});

test.each([
  [{ x: 12, y: 0 }, 1],
  [{ x: 21, y: 40 }, 2],
  [{ x: 0, y: 90 }, -1], // a valuation is closer
  [{ x: 500, y: 0 }, 3],
])('a touch at %j selects transaction %i', (touch, expected) => {
  const transactions = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 30, y: 45 },
    { x: 31, y: 0 },
  ];
  expect(findNearestTransactionIndex(touch, transactions, [{ x: 5, y: 100 }])).toBe(expected);
});

test.each([
  [0.00042, '0.00042'],
  [0.0123456, '0.012'],
  [12.34, '12.3'],
  [99.96, '100'],
  [1234.5, '1,235'],
  [0, '0'],
])('formats the price %d as %s', (price, expected) => {
  expect(roundPrice(price, 'en-GB')).toBe(expected);
});
