import { GET_LINEUP_BUILDER_GAMES_ODDS } from '@/api/endpoints';
import { hasError, QBApi, getData } from '@/api/QBApi';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import type { GameweekRecord } from '@/records/gameweeks';
import type { TeamStatsResponse } from '@/records/lineupBuilder';
import { createOperation } from '@/store/createOperation';
import type { AppThunk } from '@/store/store';
import * as types from './operationTypes';
import { selectHasOddsForGameweek, selectTeamStatsLastUpdateTimeForGameweek } from './teamStatsSelectors';

export const fetchTeamsStats = createOperation(types.fetchTeamsStats, async ({ gameweek }, { rejectWithValue }) => {
  if (!gameweek) return rejectWithValue('No gameweek');
  const result = await QBApi<TeamStatsResponse>({
    endpoint: `${GET_LINEUP_BUILDER_GAMES_ODDS}/${gameweek.GwNumber}`,
  });
  const gamesStats = getData(result);
  if (!gamesStats?.odds && !gamesStats?.games)
    return rejectWithValue(hasError(result) ? String(result.error) : 'No response');
  return { gamesStats, gameweekId: gameweek.id, timestamp: new Date().toISOString() };
});

/** Fetches a gameweek's odds and team statistics if there are no odds or the last response is over an hour old. */
export const updateTeamStats =
  (gameweek?: GameweekRecord | null): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (!gameweek) return undefined;
    const hasOdds = selectHasOddsForGameweek(getState(), gameweek.id);
    const lastUpdate = selectTeamStatsLastUpdateTimeForGameweek(getState(), gameweek.id);
    if (hasOdds && lastUpdate && Math.abs(Date.now() - Date.parse(lastUpdate)) <= ONE_HOUR_AS_MS) return undefined;
    return dispatch(fetchTeamsStats({ gameweek }));
  };
