import { createStore } from '@/store/store';
import { render, getTexts } from '@/testing/render';
import { DEFAULT_MANAGER_LEGEND } from '@/utils/managerStats';
import { FinancialHistoryGraph } from './FinancialHistoryGraph';

jest.mock('@/kit/graphs/TimeGraph', () => ({ TimeGraph: () => null }));

test('shows the last day of the history until today is added to it', () => {
  const items = [{ ...DEFAULT_MANAGER_LEGEND, date: '2026-03-01', cards_owned: 220 }];
  const stats = { financial_history: { items } };
  render(<FinancialHistoryGraph stats={stats} positionSelected={-1} setPositionSelected={() => {}} />, createStore());
  expect(getTexts()).toEqual(expect.arrayContaining(['1 Mar 2026', '220']));
});
