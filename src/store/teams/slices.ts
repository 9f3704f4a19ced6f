import { emptied, kept } from '@/store/signOut';
import { teamPageSlice } from './teamPageSlice';
import { teamsSlice } from './teamsSlice';

export const teams = { teamPage: emptied(teamPageSlice), teams: kept(teamsSlice) };
