import { emptied } from '@/store/signOut';
import { playerStatsPageSlice } from './playerStatsPageSlice';

export const playerPage = { playerStatsPage: emptied(playerStatsPageSlice) };
