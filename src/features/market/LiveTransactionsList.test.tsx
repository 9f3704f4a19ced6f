import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { liveAuctions } from '@/store/market/auctions';
import { createStore } from '@/store/store';
import { getWatchlists } from '@/store/watchlists/listOperations';
import { addPlayerToWatchlist } from '@/store/watchlists/operations';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { MarketPageLiveAuctions } from './MarketPageLiveAuctions';

const api = testApi();

test('whoever joins a watchlist brings his auctions at once to a market that is filtered by this one', async () => {
  const [used, other] = ['w0003', 'w0001'];
  const store = createStore();
  await store.dispatch(getWatchlists());
  renderScreen('MarketPage', MarketPageLiveAuctions, { store });
  const getPlayers = () => liveAuctions.select(store.getState()).rows.map(({ player }) => player.PlayerId);
  await waitFor(() => expect(getPlayers()).not.toEqual([]));
  const player = getPlayers().at(-1) ?? '';
  await act(() => store.dispatch(liveAuctions.change({ watchlists: [used] })));
  await waitFor(() => expect(liveAuctions.select(store.getState())).toMatchObject({ loading: false, rows: [] }));

  const asked = api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  await act(() => store.dispatch(addPlayerToWatchlist(player, other)));
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')).toHaveLength(asked);
  // Until an answer is there, nobody reads that no auctions match.
  api.fault('POST_FILTERED_AUCTIONS_ENDPOINT', '500');
  await act(() => store.dispatch(addPlayerToWatchlist(player, used)));
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(getPlayers()).toContain(player));
});
