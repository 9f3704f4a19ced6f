import { GET_PLAYER_DETAILED_STATS_ENDPOINT } from '@/api/endpoints';
import { QBApi, getData } from '@/api/QBApi';
import { GameLocation, InGameStatuses, type VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerDetailedStatsRecord, VX5ScoreFiltersRecord } from '@/records/playerPage';
import { createOperation } from '@/store/createOperation';
import { selectPlayerInfo } from '@/store/players/selectors';
import type { AppThunk } from '@/store/store';
import { withFields } from '@/utils/withFields';
import * as types from './operationTypes';
import { markVX5ScoresAsOutdated, setVX5ScoresFilters, setVX5ScoreSelectedTimeFrameBox } from './playerStatsPageSlice';
import {
  selectPlayerId,
  selectPlayerStatsSport,
  selectVX5GraphTimeFrameBox,
  selectVX5ScoresFilters,
  selectVX5ScoresSelectedFieldPosition,
} from './selectors';

export const getVX5ScoresUrlParameters = (
  filters: VX5ScoreFiltersRecord,
  period: VX5ScorePeriods | undefined,
  sport: Sports,
) => {
  const { inGameStatuses, gameLocation } = filters;
  const includesStatus = (status: InGameStatuses) => !inGameStatuses.length || inGameStatuses.includes(status);
  const includesLocation = (location: GameLocation) => gameLocation === location || gameLocation === GameLocation.All;
  const parameters = {
    position: filters.position ?? 'null',
    teamId: filters.selectedTeam,
    comp: filters.selectedCompetition,
    period: period ?? filters.period,
    fullPositions: filters.selectedFieldPosition,
    started: includesStatus(InGameStatuses.Started),
    subbed: includesStatus(InGameStatuses.SubbedIn),
    benched: includesStatus(InGameStatuses.Benched),
    notInSquad: includesStatus(InGameStatuses.NotInSquad),
    scoring: sport === Sports.VexaloFootball ? 'new' : 'old',
    home: includesLocation(GameLocation.Home),
    away: includesLocation(GameLocation.Away),
  };
  return `?${Object.entries(parameters)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;
};

export const getPlayerStatsScores = createOperation(
  types.getPlayerStatsScores,
  async ({ routeId, period }, { getState, rejectWithValue }) => {
    const playerId = selectPlayerId(getState(), routeId);
    const filters = selectVX5ScoresFilters(getState(), routeId);
    if (!playerId || !filters) {
      console.error('[getPlayerStatsScores] missing data, cannot get vx5 scores', playerId);
      return rejectWithValue('No player');
    }
    const query = getVX5ScoresUrlParameters(filters, period, selectPlayerStatsSport(getState(), routeId));
    const endpoint = GET_PLAYER_DETAILED_STATS_ENDPOINT + encodeURIComponent(playerId) + query;
    const data = getData(await QBApi<PlayerDetailedStatsRecord>({ endpoint }));
    if (!data) return rejectWithValue('No response');
    const score_chart = data.score_chart && withFields(data.score_chart, 'label', 'count');
    const isFootball = selectPlayerStatsSport(getState(), routeId) === Sports.VexaloFootball;
    // Points that can't be placed are dropped. The graph may place them by gameweek in football and by date in other
    // sports.
    const stat_chart = withFields(data.stat_chart, isFootball ? 'x' : 'game');
    return { data: { ...data, score_chart, stat_chart, stats: withFields(data.stats, 'game') }, routeId };
  },
  { takeLatest: ({ routeId }) => `playerScores ${routeId}` },
);

/**
 * Fetches the scores for changed filters. If this request or a refresh that replaces it fails, the current scores are
 * removed, because they don't match the filters.
 */
const fetchFilteredScores =
  (routeId: string, period?: VX5ScorePeriods): AppThunk<Promise<{ wasSuperseded: boolean }>> =>
  async (dispatch) => {
    dispatch(markVX5ScoresAsOutdated(routeId));
    const action = await dispatch(getPlayerStatsScores({ routeId, period }));
    return { wasSuperseded: getPlayerStatsScores.rejected.match(action) && action.meta.condition };
  };

/** Changes the score filters of a page and refetches its scores. */
export const updateVX5ScoresFilters =
  (routeId: string, filters: Partial<VX5ScoreFiltersRecord>): AppThunk =>
  async (dispatch) => {
    dispatch(setVX5ScoresFilters({ id: routeId, filters }));
    await dispatch(fetchFilteredScores(routeId));
  };

/** Fetches the initial scores, calculated for the player's own position. */
export const initializePlayerStatsScores =
  (routeId: string, playerId: string): AppThunk =>
  async (dispatch, getState) => {
    const position = selectPlayerInfo(getState(), playerId)?.player.Position ?? null;
    await dispatch(updateVX5ScoresFilters(routeId, { position }));
  };

export const updateVX5ScoresCompetition = (routeId: string, selectedCompetition: string) =>
  updateVX5ScoresFilters(routeId, { selectedCompetition });
export const updateVX5ScoresTeam = (routeId: string, selectedTeam: string) =>
  updateVX5ScoresFilters(routeId, { selectedTeam });
/** Selects a field position, or deselects it if it is already selected. */
export const updateVX5ScoresFieldPosition =
  (routeId: string, position: string): AppThunk =>
  async (dispatch, getState) => {
    const isSelected = position === selectVX5ScoresSelectedFieldPosition(getState(), routeId);
    await dispatch(updateVX5ScoresFilters(routeId, { selectedFieldPosition: isSelected ? '' : position }));
  };

/**
 * Fetches the scores for a period. The period is added to the filters only after the request has finished, and only if
 * the user hasn't tapped another period in the meantime.
 */
export const updateVX5ScoresPeriod =
  (routeId: string, period: VX5ScorePeriods): AppThunk =>
  async (dispatch, getState) => {
    dispatch(setVX5ScoreSelectedTimeFrameBox({ id: routeId, vx5ScoreGraphSelectedTimeFrameBox: period }));
    const { wasSuperseded } = await dispatch(fetchFilteredScores(routeId, period));
    if (selectVX5GraphTimeFrameBox(getState(), routeId) !== period) return;
    dispatch(setVX5ScoresFilters({ id: routeId, filters: { period } }));
    // The newer request that replaced this one, such as for a changed filter, still used the old period.
    if (wasSuperseded) await dispatch(fetchFilteredScores(routeId));
  };
