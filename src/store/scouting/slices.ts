import { clearOnSignOut } from '@/store/signOut';
import { foundPlayers } from './foundPlayers';
import { playerFinderSlice } from './playerFinderSlice';
import { playersRankings } from './playersRankings';
import { scoutPlayersSlice } from './scoutPlayersSlice';

export const scouting = {
  foundPlayers: clearOnSignOut(foundPlayers.slice),
  playerFinder: clearOnSignOut(playerFinderSlice),
  playersRankings: clearOnSignOut(playersRankings.slice),
  scoutPlayers: clearOnSignOut(scoutPlayersSlice),
};
