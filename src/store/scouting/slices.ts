import { emptied } from '@/store/signOut';
import { foundPlayers } from './foundPlayers';
import { playerFinderSlice } from './playerFinderSlice';
import { playersRankings } from './playersRankings';
import { scoutPlayersSlice } from './scoutPlayersSlice';

export const scouting = {
  foundPlayers: emptied(foundPlayers.slice),
  playerFinder: emptied(playerFinderSlice),
  playersRankings: emptied(playersRankings.slice),
  scoutPlayers: emptied(scoutPlayersSlice),
};
