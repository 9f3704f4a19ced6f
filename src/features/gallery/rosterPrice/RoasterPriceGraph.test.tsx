import { act, screen } from '@testing-library/react-native';
import { Currencies } from '@/constants/currencies';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import type { RosterHistoryItemRecord } from '@/records/gallery';
import { createStore } from '@/store/store';
import { render, getTexts } from '@/testing/render';
import { RoasterPriceGraph } from './RoasterPriceGraph';

jest.mock('@/kit/graphs/TimeGraph', () => ({ TimeGraph: () => null }));

const createHistoryItem = (date: string, limited: number, rare: number) =>
  ({
    date,
    estimated_gallery_value_limited: limited,
    estimated_gallery_value_rare: rare,
  }) as RosterHistoryItemRecord;
const history = [
  createHistoryItem('2026-12-01', 1, 0),
  createHistoryItem('2026-12-02', 2, 0),
  createHistoryItem('2026-12-03', 3, 7),
  createHistoryItem('2026-12-04', 4, 8),
];

test('keeps the touched day selected when the filter changes, or selects the last day if the new series starts later', () => {
  const createGraph = (graphScarcity: 'all' | 'LIMITED' | 'RARE') => (
    <RoasterPriceGraph
      history={history}
      filters={{ graphType: 'scarcity', graphScarcity, graphSports: 'all' }}
      currencyFilter={Currencies.eth}
    />
  );
  const { rerender } = render(createGraph('all'), createStore());
  const renderAndGetAmounts = (scarcity: 'all' | 'LIMITED' | 'RARE') => {
    rerender(createGraph(scarcity));
    return getTexts()
      .filter((text) => text.startsWith('Ξ'))
      .slice(0, 2)
      .join(' ');
  };
  const selectDay = (index: number) => act(() => void screen.UNSAFE_getByType(TimeGraph).props.onSelect(index));
  selectDay(2);
  expect([renderAndGetAmounts('all'), renderAndGetAmounts('RARE')]).toEqual(['Ξ\u00A03 Ξ\u00A07', 'Ξ\u00A00 Ξ\u00A07']);
  renderAndGetAmounts('all');
  selectDay(1);
  expect([renderAndGetAmounts('LIMITED'), renderAndGetAmounts('RARE')]).toEqual([
    'Ξ\u00A02 Ξ\u00A00',
    'Ξ\u00A00 Ξ\u00A08',
  ]);
});
