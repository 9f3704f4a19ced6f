import { GET_PLAYER_DETAILED_STATS_ENDPOINT } from '@/api/endpoints';
import { QBApi, recordOf } from '@/api/QBApi';
import { GameLocation, InGameStatuses, type VX5ScorePeriods } from '@/constants/playerPage';
import { Sports } from '@/constants/sports';
import type { PlayerDetailedStatsRecord, VX5ScoreFiltersRecord } from '@/records/playerPage';
import { operation } from '@/store/operation';
import { selectPlayerInfo } from '@/store/players/selectors';
import type { PlainOperation } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';
import * as types from './operationTypes';
import { removeVX5Scores, setVX5ScoresFilters, setVX5ScoreSelectedTimeFrameBox } from './playerStatsPageSlice';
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
  const isAsked = (status: InGameStatuses) => !inGameStatuses.length || inGameStatuses.includes(status);
  const isAt = (location: GameLocation) => gameLocation === location || gameLocation === GameLocation.All;
  const values = {
    position: filters.position ?? 'null',
    teamId: filters.selectedTeam,
    comp: filters.selectedCompetition,
    period: period ?? filters.period,
    fullPositions: filters.selectedFieldPosition,
    started: isAsked(InGameStatuses.Started),
    subbed: isAsked(InGameStatuses.SubbedIn),
    benched: isAsked(InGameStatuses.Benched),
    notInSquad: isAsked(InGameStatuses.NotInSquad),
    scoring: sport === Sports.VexaloFootball ? 'new' : 'old',
    home: isAt(GameLocation.Home),
    away: isAt(GameLocation.Away),
  };
  return `?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;
};

export const getPlayerStatsScores = operation(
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
    const data = recordOf(await QBApi<PlayerDetailedStatsRecord>({ endpoint }));
    if (!data) return rejectWithValue('No answer');
    const score_chart = data.score_chart && entriesWith(data.score_chart, 'label', 'count');
    const isFootball = selectPlayerStatsSport(getState(), routeId) === Sports.VexaloFootball;
    // Football's points stand by gameweek, the others by day.
    const stat_chart = entriesWith(data.stat_chart, isFootball ? 'x' : 'game');
    return { data: { ...data, score_chart, stat_chart, stats: entriesWith(data.stats, 'game') }, routeId };
  },
  { question: ({ routeId }) => `playerScores ${routeId}` },
);

/** Asks for other scores than those shown, which must not pass for them if there is no answer. */
const askForOthers =
  (routeId: string, period?: VX5ScorePeriods): PlainOperation<Promise<{ wasOvertaken: boolean }>> =>
  async (dispatch) => {
    const end = await dispatch(getPlayerStatsScores({ routeId, period }));
    const hasFailed = getPlayerStatsScores.rejected.match(end);
    const wasOvertaken = hasFailed && end.meta.condition;
    if (hasFailed && !wasOvertaken) dispatch(removeVX5Scores(routeId));
    return { wasOvertaken };
  };

/** Narrows a page's scores, and asks for them again. */
export const updateVX5ScoresFilters =
  (routeId: string, filters: Partial<VX5ScoreFiltersRecord>): PlainOperation =>
  async (dispatch) => {
    dispatch(setVX5ScoresFilters({ id: routeId, filters }));
    await dispatch(askForOthers(routeId));
  };

/** They begin at the player's own position. */
export const initializePlayerStatsScores =
  (routeId: string, playerId: string): PlainOperation =>
  async (dispatch, getState) => {
    const position = selectPlayerInfo(getState(), playerId)?.player.Position ?? null;
    await dispatch(updateVX5ScoresFilters(routeId, { position }));
  };

export const updateVX5ScoresCompetition = (routeId: string, selectedCompetition: string) =>
  updateVX5ScoresFilters(routeId, { selectedCompetition });
export const updateVX5ScoresTeam = (routeId: string, selectedTeam: string) =>
  updateVX5ScoresFilters(routeId, { selectedTeam });
/** The chosen one is let go. */
export const updateVX5ScoresFieldPosition =
  (routeId: string, position: string): PlainOperation =>
  async (dispatch, getState) => {
    const isChosen = position === selectVX5ScoresSelectedFieldPosition(getState(), routeId);
    await dispatch(updateVX5ScoresFilters(routeId, { selectedFieldPosition: isChosen ? '' : position }));
  };

/** The filters take the period over once its question has ended, and only if no other was pressed meanwhile. */
export const updateVX5ScoresPeriod =
  (routeId: string, period: VX5ScorePeriods): PlainOperation =>
  async (dispatch, getState) => {
    dispatch(setVX5ScoreSelectedTimeFrameBox({ id: routeId, vx5ScoreGraphSelectedTimeFrameBox: period }));
    const { wasOvertaken } = await dispatch(askForOthers(routeId, period));
    if (selectVX5GraphTimeFrameBox(getState(), routeId) !== period) return;
    dispatch(setVX5ScoresFilters({ id: routeId, filters: { period } }));
    // A filter was changed meanwhile, whose question still had the old period.
    if (wasOvertaken) await dispatch(askForOthers(routeId));
  };
