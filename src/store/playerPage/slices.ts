import { clearOnSignOut } from '@/store/signOut';
import { playerStatsPageSlice } from './playerStatsPageSlice';

export const playerPage = { playerStatsPage: clearOnSignOut(playerStatsPageSlice) };
