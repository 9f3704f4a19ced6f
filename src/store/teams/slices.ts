import { kept } from '@/store/signOut';
import { teamsSlice } from './teamsSlice';

export const teams = { teams: kept(teamsSlice) };
