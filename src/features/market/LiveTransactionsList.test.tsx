import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { liveAuctions } from '@/store/market/auctions';
import { createStore } from '@/store/store';
import { getWatchlists } from '@/store/watchlists/listOperations';
import { addPlayerToWatchlist } from '@/store/watchlists/operations';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { MarketPageLiveAuctions } from './MarketPageLiveAuctions';

const api = testApi();

test('refetches auctions filtered by a watchlist as soon as a player is added to it', async () => {
  const [filteredWatchlistId, otherWatchlistId] = ['w0003', 'w0001'];
  const store = createStore();
  await store.dispatch(getWatchlists());
  renderScreen('MarketPage', MarketPageLiveAuctions, { store });
  const getPlayerIds = () => liveAuctions.select(store.getState()).rows.map(({ player }) => player.PlayerId);
  await waitFor(() => expect(getPlayerIds()).not.toEqual([]));
  const playerId = getPlayerIds().at(-1) ?? '';
  await act(() => store.dispatch(liveAuctions.change({ watchlists: [filteredWatchlistId] })));
  await waitFor(() => expect(liveAuctions.select(store.getState())).toMatchObject({ loading: false, rows: [] }));

  const requestCount = api.requests('POST_FILTERED_AUCTIONS_ENDPOINT').length;
  await act(() => store.dispatch(addPlayerToWatchlist(playerId, otherWatchlistId)));
  expect(api.requests('POST_FILTERED_AUCTIONS_ENDPOINT')).toHaveLength(requestCount);
  // If the request fails, the list shows an error, because it can't know whether any auctions match.
  api.fault('POST_FILTERED_AUCTIONS_ENDPOINT', '500');
  await act(() => store.dispatch(addPlayerToWatchlist(playerId, filteredWatchlistId)));
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(getPlayerIds()).toContain(playerId));
});
