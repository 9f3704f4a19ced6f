import type { RootState } from '@/store/store';
import { favoritePlayersAdapter } from './favoritePlayersSlice';

/** Nothing when no answer has named the player yet: only then is it worth asking. */
export const selectFavoritePlayer = (state: RootState, playerId: string) =>
  favoritePlayersAdapter.selectById(state.favoritePlayers, playerId);
