import { act, screen } from '@testing-library/react-native';
import { Currencies } from '@/constants/currencies';
import { TimeGraph } from '@/kit/graphs/TimeGraph';
import type { RosterHistoryItemRecord } from '@/records/gallery';
import { createStore } from '@/store/store';
import { render, shownTexts } from '@/testing/render';
import { RoasterPriceGraph } from './RoasterPriceGraph';

jest.mock('@/kit/graphs/TimeGraph', () => ({ TimeGraph: () => null }));

const day = (date: string, limited: number, rare: number) =>
  ({
    date,
    estimated_gallery_value_limited: limited,
    estimated_gallery_value_rare: rare,
  }) as RosterHistoryItemRecord;
const history = [day('2026-12-01', 1, 0), day('2026-12-02', 2, 0), day('2026-12-03', 3, 7), day('2026-12-04', 4, 8)];

test('a touched day stays chosen, and the last one counts for cards that came later', () => {
  const graph = (graphScarcity: 'all' | 'LIMITED' | 'RARE') => (
    <RoasterPriceGraph
      history={history}
      filters={{ graphType: 'scarcity', graphScarcity, graphSports: 'all' }}
      currencyFilter={Currencies.eth}
    />
  );
  const { rerender } = render(graph('all'), createStore());
  const amounts = (chosen: 'all' | 'LIMITED' | 'RARE') => {
    rerender(graph(chosen));
    return shownTexts()
      .filter((text) => text.startsWith('Ξ'))
      .slice(0, 2)
      .join(' ');
  };
  const touch = (position: number) => act(() => void screen.UNSAFE_getByType(TimeGraph).props.onSelect(position));
  touch(2);
  expect([amounts('all'), amounts('RARE')]).toEqual(['Ξ\u00A03 Ξ\u00A07', 'Ξ\u00A00 Ξ\u00A07']);
  amounts('all');
  touch(1);
  expect([amounts('LIMITED'), amounts('RARE')]).toEqual(['Ξ\u00A02 Ξ\u00A00', 'Ξ\u00A00 Ξ\u00A08']);
});
