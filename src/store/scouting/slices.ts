import { emptied } from '@/store/signOut';
import { foundPlayers } from './foundPlayers';
import { playerFinderSlice } from './playerFinderSlice';
import { scoutPlayersSlice } from './scoutPlayersSlice';

export const scouting = {
  foundPlayers: emptied(foundPlayers.slice),
  playerFinder: emptied(playerFinderSlice),
  scoutPlayers: emptied(scoutPlayersSlice),
};
