import { emptied } from '@/store/signOut';
import { favoritePlayersSlice } from './favoritePlayersSlice';

export const watchlists = {
  favoritePlayers: emptied(favoritePlayersSlice),
};
