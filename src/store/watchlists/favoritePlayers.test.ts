import { combineReducers } from '@reduxjs/toolkit';
import { userLoggedOut } from '@/store/signOut';
import '@/store/store';
import type { RootState } from '@/store/store';
import { setFavoritePlayer } from './favoritePlayersSlice';
import { selectFavoritePlayer } from './selectors';
import { watchlists } from './slices';

const reducer = combineReducers(watchlists);
const known = setFavoritePlayer({ id: 'a', isFavorite: true });
const row = (flag: object) => [{ player: { PlayerId: 'a' }, ...flag }];

test.each<[name: string, expected: boolean | undefined, payload: unknown]>([
  ['playerStatsOverallView/similarPlayersFetched', false, { players: row({ favorite: false }) }],
  ['watchlistPage/getWatchlistPlayers', false, { players: row({ favorite: false }) }],
  ['galleryCards/fetchedGalleryCards', false, { cards: row({ favorited: false }) }],
  ['galleryRoaster/fetchedRoasterPrice', false, { cards: [{ card: { PlayerId: 'a' }, favorited: false }] }],
  ['playerFinder/getPlayersForPlayerFinder', false, row({ favorite: false })],
  ['getTeamRoster', false, { roster: { Defender: [], Forward: row({ favorite: false }) } }],
  ['getPlayerInfo', false, row({ is_favorite: false })[0]],
  // Known all the same: no heart has to ask for him.
  ['getPlayerInfo', undefined, row({})[0]],
])('%s is the last to know of a player: %s', (name, isFavorite, payload) => {
  const type = name.includes('/') ? name : 'api/executeQuery';
  const answer = { type: `${type}/fulfilled`, payload, meta: { arg: { endpointName: name } } };
  const state = [known, answer].reduce(reducer, undefined) as RootState;
  expect(selectFavoritePlayer(state, 'a')).toEqual({ id: 'a', isFavorite });
});

test('nobody is a favourite once the manager has signed out', () => {
  const signedOut = userLoggedOut.fulfilled(undefined, { arg: {}, requestId: '' });
  const state = [setFavoritePlayer({ id: 'a', isFavorite: true }), signedOut].reduce(reducer, undefined) as RootState;
  expect(selectFavoritePlayer(state, 'a')).toBeUndefined();
});
