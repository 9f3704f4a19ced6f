import { clearOnSignOut, keepOnSignOut } from '@/store/signOut';
import { teamPageSlice } from './teamPageSlice';
import { teamsSlice } from './teamsSlice';

export const teams = { teamPage: clearOnSignOut(teamPageSlice), teams: keepOnSignOut(teamsSlice) };
