import { combineReducers } from '@reduxjs/toolkit';
import { userLoggedOut } from '@/store/signOut';
import '@/store/store';
import type { RootState } from '@/store/store';
import { setFavoritePlayer } from './favoritePlayersSlice';
import { selectFavoritePlayer } from './selectors';
import { watchlists } from './slices';

const reducer = combineReducers(watchlists);
const initialAction = setFavoritePlayer({ id: 'a', isFavorite: true });
const buildRows = (flag: object) => [{ player: { PlayerId: 'a' }, ...flag }];

test.each<[name: string, expected: boolean | undefined, payload: unknown]>([
  ['playerStatsOverallView/similarPlayersFetched', false, { players: buildRows({ favorite: false }) }],
  ['watchlistPage/getWatchlistPlayers', false, { players: buildRows({ favorite: false }) }],
  ['galleryCards/fetchedGalleryCards', false, { cards: buildRows({ favorited: false }) }],
  ['galleryRoaster/fetchedRoasterPrice', false, { cards: [{ card: { PlayerId: 'a' }, favorited: false }] }],
  ['playerFinder/getPlayersForPlayerFinder', false, buildRows({ favorite: false })],
  ['getTeamRoster', false, { roster: { Defender: [], Forward: buildRows({ favorite: false }) } }],
  ['getPlayerInfo', false, buildRows({ is_favorite: false })[0]],
  // If the response lacks the flag, the record is kept without it, so that favorite icons don't request the flag.
  ['getPlayerInfo', undefined, buildRows({})[0]],
])('%s sets isFavorite to %s', (name, isFavorite, payload) => {
  const type = name.includes('/') ? name : 'api/executeQuery';
  const responseAction = { type: `${type}/fulfilled`, payload, meta: { arg: { endpointName: name } } };
  const state = [initialAction, responseAction].reduce(reducer, undefined) as RootState;
  expect(selectFavoritePlayer(state, 'a')).toEqual({ id: 'a', isFavorite });
});

test('signing out clears all favorites', () => {
  const signOutAction = userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' });
  const state = [setFavoritePlayer({ id: 'a', isFavorite: true }), signOutAction].reduce(
    reducer,
    undefined,
  ) as RootState;
  expect(selectFavoritePlayer(state, 'a')).toBeUndefined();
});
