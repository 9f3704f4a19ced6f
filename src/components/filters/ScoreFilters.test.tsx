import { fireEvent, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { DEFAULT_SCORE_FILTERS } from '@/store/filters/defaults';
import { liveAuctions } from '@/store/market/auctions';
import { auctionFilters } from '@/store/market/filters';
import { createStore } from '@/store/store';
import { render } from '@/testing/render';
import { ScoreFilters } from './ScoreFilters';
import { ScoreSelectors } from './ScoreSelectors';

jest.useFakeTimers(); // Keeps the debounced request after the change from being sent.

test('keeps the ranges that only football has when another sport’s filter is switched on', () => {
  const store = createStore();
  const scoreFiltersL5 = { ...DEFAULT_SCORE_FILTERS, decisive_range: [26, 100] as [number, number] };
  store.dispatch(liveAuctions.set({ sport: Sports.VexaloBasketball, scoreFiltersL5 }));
  render(<ScoreFilters list={auctionFilters} Selectors={ScoreSelectors} />, store);
  fireEvent(screen.getByRole('switch', { name: 'Past 10 games' }), 'valueChange', true);
  expect(liveAuctions.selectFilters(store.getState()).scoreFiltersL5).toEqual({ ...scoreFiltersL5, enabled: true });
});
