import { act } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistRecord } from '@/records/watchlists';
import { liveOffers } from '@/store/market/offers';
import { createStore } from '@/store/store';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { removeWatchlist } from '@/store/watchlists/watchlistsSlice';
import { render } from '@/testing/render';
import { useReloadOnFilterChange } from './useReloadOnFilterChange';

test('reloads a list when a watchlist in its filters is deleted, but not when another one is', () => {
  const store = createStore();
  const sport = Sports.VexaloFootball;
  const watchlists = ['used', 'other'].map(
    (id) => ({ id, name: id, sport, type: WatchlistTypes.Player }) as WatchlistRecord,
  );
  const response = { ownedWatchlists: watchlists, followedWatchlists: [] };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(response, { arg: undefined, requestId: '' }));
  const reload = jest.fn();
  const List = () => {
    useReloadOnFilterChange(liveOffers, reload);
    return null;
  };
  render(<List />, store);
  act(() => void store.dispatch(liveOffers.set({ watchlists: ['used'] })));
  act(() => void store.dispatch(removeWatchlist('other')));
  expect(reload).not.toHaveBeenCalled();
  act(() => void store.dispatch(removeWatchlist('used')));
  expect(reload).toHaveBeenCalledTimes(1);
});
