import { act } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistRecord } from '@/records/watchlists';
import { liveOffers } from '@/store/market/offers';
import { createStore } from '@/store/store';
import { getOwnedAndFollowedWatchlists } from '@/store/watchlists/operationTypes';
import { removeWatchlist } from '@/store/watchlists/watchlistsSlice';
import { render } from '@/testing/render';
import { useFiltersInForce } from './useFiltersInForce';

test('a list is asked anew once a watchlist that it is filtered by is gone, and by no other change', () => {
  const store = createStore();
  const sport = Sports.VexaloFootball;
  const owned = ['used', 'other'].map(
    (id) => ({ id, name: id, sport, type: WatchlistTypes.Player }) as WatchlistRecord,
  );
  const answer = { ownedWatchlists: owned, followedWatchlists: [] };
  store.dispatch(getOwnedAndFollowedWatchlists.fulfilled(answer, { arg: undefined, requestId: '' }));
  const ask = jest.fn();
  const List = () => {
    useFiltersInForce(liveOffers, ask);
    return null;
  };
  render(<List />, store);
  act(() => void store.dispatch(liveOffers.set({ watchlists: ['used'] })));
  act(() => void store.dispatch(removeWatchlist('other')));
  expect(ask).not.toHaveBeenCalled();
  act(() => void store.dispatch(removeWatchlist('used')));
  expect(ask).toHaveBeenCalledTimes(1);
});
