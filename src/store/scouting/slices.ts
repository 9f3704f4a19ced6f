import { emptied } from '@/store/signOut';
import { scoutPlayersSlice } from './scoutPlayersSlice';

export const scouting = { scoutPlayers: emptied(scoutPlayersSlice) };
