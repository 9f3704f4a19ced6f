import { Sports } from '@/constants/sports';
import { countOf } from '@/store/lists/listState';
import type { RootState } from '@/store/store';
import { watchlistPlayers } from './pagePlayers';
import { selectWatchlistById } from './selectors';

export const selectCurrentWatchlistId = (state: RootState) => state.watchlistPage.watchlistId;
export const selectWatchlistPageWatchlist = (state: RootState) =>
  selectWatchlistById(state, selectCurrentWatchlistId(state));
export const selectWatchlistPageWatchlistSport = (state: RootState) =>
  selectWatchlistPageWatchlist(state)?.sport ?? Sports.VexaloFootball;
export const selectWatchlistCharacteristics = (state: RootState) => state.watchlistPage.characteristics;

export const selectWatchlistPlayers = (state: RootState) => watchlistPlayers.select(state).rows;
export const selectWatchlistPlayersCount = (state: RootState) => countOf(watchlistPlayers.select(state));
export const selectWatchlistPlayersEndReached = (state: RootState) => watchlistPlayers.select(state).endReached;
export const selectWatchlistPlayersAreLoading = (state: RootState) => watchlistPlayers.select(state).loading;
const NOBODY: string[] = [];
/** The players who are known to be in the list, whatever the filters leave of them. */
export const selectDisplayedWatchlistPlayersIds = (state: RootState) =>
  selectWatchlistPageWatchlist(state)?.playersIds ?? NOBODY;

export const selectWatchListSport = (state: RootState) => state.watchlistPage.newWatchlistSport;
export const selectCreatedWatchlistId = (state: RootState) => state.watchlistPage.createdWatchlistId;
export const selectPlayerForWatchlistSearchQuery = (state: RootState) => state.watchlistPage.playerSearchQuery;
export const selectPlayersFoundWithAutocomplete = (state: RootState) =>
  state.watchlistPage.playersFoundWithAutocomplete;
