import { createStore } from '@/store/store';
import { render, shownTexts } from '@/testing/render';
import { DEFAULT_MANAGER_LEGEND } from '@/utils/managerStats';
import { FinancialHistoryGraph } from './FinancialHistoryGraph';

jest.mock('@/kit/graphs/TimeGraph', () => ({ TimeGraph: () => null }));

test('until the history has today, the last day is told', () => {
  const items = [{ ...DEFAULT_MANAGER_LEGEND, date: '2026-03-01', cards_owned: 220 }];
  const stats = { financial_history: { items } };
  render(<FinancialHistoryGraph stats={stats} positionSelected={-1} setPositionSelected={() => {}} />, createStore());
  expect(shownTexts()).toEqual(expect.arrayContaining(['1 Mar 2026', '220']));
});
