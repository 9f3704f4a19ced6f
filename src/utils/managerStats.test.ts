import type { FinancialHistoryItemRecord } from '@/records/managerStats';
import {
  DEFAULT_MANAGER_LEGEND,
  getFinancialDataForDate,
  getFinancialGraphTicks,
  getHighestFinancialDataValue,
  getHistorySeries,
  getLowestFinancialDataValue,
} from './managerStats';

const itemOf = (changes: Partial<FinancialHistoryItemRecord>) => ({ ...DEFAULT_MANAGER_LEGEND, ...changes });

test('the points of a graph are those days of a long history that are drawn', () => {
  const items = Array.from({ length: 366 }, (_, day) => itemOf({ date: '2026-03-01', cards_owned: day }));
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
])('beside a graph from %i to %i stands %j', (lowest, highest, ticks) => {
  expect(getFinancialGraphTicks(lowest, highest)).toEqual(ticks);
});

test('a graph reaches from its greatest loss to its highest value, and around 0', () => {
  const items = [
    itemOf({ total_trading_exposure: -40, total_exposure: 12, multiple_on_investment: 900 }),
    itemOf({ total_realized_profit_and_loss: -5, estimated_gallery_value: 7, total_exposure: -300 }),
  ];
  expect([getLowestFinancialDataValue(items), getHighestFinancialDataValue(items)]).toEqual([-40, 12]);
  expect([getLowestFinancialDataValue(undefined), getHighestFinancialDataValue([])]).toEqual([0, 0]);
});

test('a day is that of the device, and its last entry counts', () => {
  const at = (day: number, hour: number) => new Date(2026, 2, day, hour);
  const items = [at(5, 1), at(5, 23), at(6, 1)].map((date, i) =>
    itemOf({ date: date.toISOString(), cards_owned: i + 1 }),
  );
  const days = [...items, itemOf({ date: '2026-03-08', cards_owned: 4 })];
  const countOn = (date: Date) => getFinancialDataForDate(days, date.getTime()).cards_owned;
  expect([at(5, 12), at(6, 12), at(8, 0), at(8, 23)].map(countOn)).toEqual([2, 3, 4, 4]);
  expect(getFinancialDataForDate(days, at(7, 12).getTime())).toBe(DEFAULT_MANAGER_LEGEND);
  expect(getFinancialDataForDate(undefined, 0)).toBe(DEFAULT_MANAGER_LEGEND);
});
