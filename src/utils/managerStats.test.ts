import type { FinancialHistoryItemRecord } from '@/records/managerStats';
import {
  DEFAULT_MANAGER_LEGEND,
  getFinancialDataForDate,
  getFinancialGraphTicks,
  getHighestFinancialValue,
  getHistorySeries,
  getLowestFinancialValue,
} from './managerStats';

const createHistoryItem = (fields: Partial<FinancialHistoryItemRecord>) => ({ ...DEFAULT_MANAGER_LEGEND, ...fields });

test('thins out the points of a long history', () => {
  const items = Array.from({ length: 366 }, (_, day) => createHistoryItem({ date: '2026-03-01', cards_owned: day }));
  const points = getHistorySeries(items, 'cards_owned');
  expect([points.length, points.at(-1)]).toEqual([53, { x: new Date(2026, 2, 1).getTime(), y: 364 }]);
  expect(getHistorySeries(undefined, 'cards_owned')).toEqual([]);
});

test.each([
  [0, 12_345, [0, 2000, 4000, 6000, 8000, 10_000]],
  [-3000, 12_345, [-4000, -2000, 0, 2000, 4000, 6000, 8000, 10_000]],
  [-700, 12_345, [-1000, 0, 2000, 4000, 6000, 8000, 10_000]],
  [-1500, 12_345, [-2000, 0, 2000, 4000, 6000, 8000, 10_000]],
  [0, 100, [0, 20, 40, 60, 80, 100]],
  [-1, 2.4, undefined],
  [0, 0, undefined],
])('returns the ticks of a graph from %i to %i: %j', (lowest, highest, ticks) => {
  expect(getFinancialGraphTicks(lowest, highest)).toEqual(ticks);
});

test('returns the lowest value, ignoring total_exposure, and the highest value, or 0 if there is none', () => {
  const items = [
    createHistoryItem({ total_trading_exposure: -40, total_exposure: 12, multiple_on_investment: 900 }),
    createHistoryItem({ total_realized_profit_and_loss: -5, estimated_gallery_value: 7, total_exposure: -300 }),
  ];
  expect([getLowestFinancialValue(items), getHighestFinancialValue(items)]).toEqual([-40, 12]);
  expect([getLowestFinancialValue(undefined), getHighestFinancialValue([])]).toEqual([0, 0]);
});

test("returns the last item of a day in the device's time zone", () => {
  const createDate = (day: number, hour: number) => new Date(2026, 2, day, hour);
  const items = [createDate(5, 1), createDate(5, 23), createDate(6, 1)].map((date, i) =>
    createHistoryItem({ date: date.toISOString(), cards_owned: i + 1 }),
  );
  const history = [...items, createHistoryItem({ date: '2026-03-08', cards_owned: 4 })];
  const getCardCountOn = (date: Date) => getFinancialDataForDate(history, date.getTime()).cards_owned;
  expect([createDate(5, 12), createDate(6, 12), createDate(8, 0), createDate(8, 23)].map(getCardCountOn)).toEqual([
    2, 3, 4, 4,
  ]);
  expect(getFinancialDataForDate(history, createDate(7, 12).getTime())).toBe(DEFAULT_MANAGER_LEGEND);
  expect(getFinancialDataForDate(undefined, 0)).toBe(DEFAULT_MANAGER_LEGEND);
});
