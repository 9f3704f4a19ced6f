import type { RootState } from '@/store/store';
import { teamsAdapter } from './teamsSlice';

/** Nothing for a team that is not known. */
export const selectTeamById = (state: RootState, teamId: string) => teamsAdapter.selectById(state.teams, teamId);
