import { apiConfig } from '@/api/apiConfig';
import {
  GET_BASEBALL_LINEUP_ENDPOINT,
  GET_CAP_240_ODDS,
  GET_DRAFT_LINEUPS_ENDPOINT,
  POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT,
} from '@/api/endpoints';
import { RestMethods } from '@/api/QBApi';
import { Sports } from '@/constants/sports';
import type {
  BaseballLineupSummaryRecord,
  BasketballLineupSummaryRecord,
  Cap240OddsRecord,
} from '@/records/lineupBuilder';
import type { LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { apiSlice } from '@/store/apiSlice';
import { withFields } from '@/utils/withFields';
import { normalizeCardSlots, normalizeAmericanCandidates } from './normalizeCandidates';

const api = apiConfig.decisionApi;

/** Identifies a basketball or baseball lineup in requests. */
export interface LineupSummaryParams {
  draftId: string;
  gameweekNumber: string;
  /** The division's short name, such as "champion_rare". */
  divisionId: string;
}

/** The football lineup to score as if it had been entered in each gameweek from `gwNumberMin` to `gwNumberMax`. */
interface HistoricalPerformanceParams {
  /** May contain empty strings for free positions. */
  cardSlugs: string[];
  captain: string;
  divisionType: string;
  gwNumberMin: number;
  gwNumberMax: number;
}

/** Unused responses aren't cached, because another lineup in the same division would reuse them. */
const keepUnusedDataFor = 0;

/** Lineup data that only the server can calculate. */
export const lineupSummaryApi = apiSlice.enhanceEndpoints({ addTagTypes: ['lineupSummary'] }).injectEndpoints({
  endpoints: (build) => ({
    getBasketballLineupSummary: build.query<BasketballLineupSummaryRecord, LineupSummaryParams & { userId: string }>({
      query: ({ draftId, gameweekNumber, divisionId, userId }) => ({
        api,
        endpoint: `${GET_DRAFT_LINEUPS_ENDPOINT}${encodeURIComponent(draftId)}/lineups?${new URLSearchParams({
          sport: Sports.VexaloBasketball,
          gw: gameweekNumber,
          fullDivisionId: divisionId,
          target: userId,
        })}`,
        requiredField: 'results',
      }),
      transformResponse: ({ results, ...response }: BasketballLineupSummaryRecord) => ({
        ...response,
        results: normalizeCardSlots(results).map((slot) => normalizeAmericanCandidates([slot])[0] ?? null),
      }),
      keepUnusedDataFor,
      providesTags: ['lineupSummary'],
    }),
    getBaseballLineupSummary: build.query<BaseballLineupSummaryRecord, LineupSummaryParams & { userSlug: string }>({
      query: ({ draftId, gameweekNumber, divisionId, userSlug }) => ({
        endpoint: `${GET_BASEBALL_LINEUP_ENDPOINT}?${new URLSearchParams({
          gw: gameweekNumber,
          manager: userSlug,
          division: divisionId,
          draftId,
        })}`,
        requiredField: 'results',
      }),
      transformResponse: ({ results }: BaseballLineupSummaryRecord) => ({
        results: normalizeAmericanCandidates(normalizeCardSlots(results)),
      }),
      keepUnusedDataFor,
      providesTags: ['lineupSummary'],
    }),
    getLineupHistoricalPerformance: build.query<LineupHistoricalPerformanceRecord, HistoricalPerformanceParams>({
      query: (body) => ({
        api,
        endpoint: POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT,
        method: RestMethods.Post,
        body,
        requiredField: 'performance',
      }),
      transformResponse: ({ performance, ...response }: LineupHistoricalPerformanceRecord) => ({
        ...response,
        performance: withFields(performance, 'gwNumber', 'totalScore', 'ranking', 'lineup')
          .filter(({ ranking }) => !!ranking.rewards)
          .map((gameweekResult) => ({ ...gameweekResult, totalCost: gameweekResult.totalCost ?? 0 })),
      }),
    }),
    getCap240Odds: build.query<Cap240OddsRecord, { divisionId: string; rawStrength: number }>({
      query: ({ divisionId, rawStrength }) => ({
        api,
        endpoint: `${GET_CAP_240_ODDS}${encodeURIComponent(divisionId)}&rawStrength=${rawStrength}`,
      }),
    }),
  }),
});

/** Refetches the open summary after its lineup has changed on the server. */
export const invalidateLineupSummary = () => lineupSummaryApi.util.invalidateTags(['lineupSummary']);

export const {
  useGetBaseballLineupSummaryQuery,
  useGetBasketballLineupSummaryQuery,
  useGetCap240OddsQuery,
  useGetLineupHistoricalPerformanceQuery,
} = lineupSummaryApi;
