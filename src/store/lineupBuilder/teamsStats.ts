import { GET_LINEUP_BUILDER_GAMES_ODDS } from '@/api/endpoints';
import { hasError, QBApi, recordOf } from '@/api/QBApi';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import type { TeamsStatsAnswer } from '@/records/lineupBuilder';
import { operation } from '@/store/operation';
import type { PlainOperation } from '@/store/store';
import * as types from './operationTypes';
import { selectTeamStatsLastUpdateTimeForGameweek } from './teamsStatsSelectors';

export const fetchTeamsStats = operation(types.fetchTeamsStats, async ({ gameweek }, { rejectWithValue }) => {
  if (!gameweek) return rejectWithValue('No gameweek');
  const result = await QBApi<TeamsStatsAnswer>({
    endpoint: `${GET_LINEUP_BUILDER_GAMES_ODDS}/${gameweek.GwNumber}`,
  });
  const gamesStats = recordOf(result);
  if (!gamesStats?.odds && !gamesStats?.games)
    return rejectWithValue(hasError(result) ? String(result.error) : 'No answer');
  return { gamesStats, gameweekId: gameweek.id, timestamp: new Date().toISOString() };
});

/** Odds move slowly: what is younger than an hour is good enough. */
export const updateTeamStats =
  (gameweek?: GameweekRecord | null): PlainOperation<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (!gameweek) return undefined;
    const last = selectTeamStatsLastUpdateTimeForGameweek(getState(), gameweek.id);
    if (last && Math.abs(Date.now() - Date.parse(last)) <= ONE_HOUR_AS_MS) return undefined;
    return dispatch(fetchTeamsStats({ gameweek }));
  };
