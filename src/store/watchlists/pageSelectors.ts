import { Sports } from '@/constants/sports';
import type { RootState } from '@/store/store';
import { selectWatchlistById } from './selectors';

/** Returns the state of the watchlist page with this route key, or `undefined` if the page isn't open. */
export const selectWatchlistPage = (state: RootState, routeId: string) => state.watchlistPage.pages[routeId];
export const selectWatchlistPageWatchlist = (state: RootState, routeId: string) =>
  selectWatchlistById(state, selectWatchlistPage(state, routeId)?.watchlistId ?? '');
export const selectWatchlistPageWatchlistSport = (state: RootState, routeId: string) =>
  selectWatchlistPageWatchlist(state, routeId)?.sport ?? Sports.VexaloFootball;

export const selectWatchListSport = ({ watchlistPage }: RootState) =>
  watchlistPage.playerSport ?? watchlistPage.newWatchlistSport;
export const selectCreatedWatchlistId = (state: RootState) => state.watchlistPage.createdWatchlistId;
export const selectPlayerForWatchlistSearchQuery = (state: RootState) => state.watchlistPage.playerSearchQuery;
export const selectPlayersFoundWithAutocomplete = (state: RootState) =>
  state.watchlistPage.playersFoundWithAutocomplete;
