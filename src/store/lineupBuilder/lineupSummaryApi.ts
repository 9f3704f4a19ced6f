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
import { entriesWith } from '@/utils/entriesWith';
import { slotsOf, wholeAmericanCandidates } from './wholeCandidates';

const api = apiConfig.decisionApi;

/** A lineup of basketball or baseball, as its division and its manager are called outside the app. */
export interface LineupOfDivision {
  draftId: string;
  gameweekNumber: string;
  /** Its short name. */
  divisionId: string;
}

/** A football lineup, as if it had been entered in each gameweek from the one to the other. */
interface PastLineup {
  /** Empty for a free position. */
  cardSlugs: string[];
  captain: string;
  divisionType: string;
  gwNumberMin: number;
  gwNumberMax: number;
}

/** An answer with another lineup of the division would pass for this one. */
const keepUnusedDataFor = 0;

/** What only the server can work out of a lineup. */
export const lineupSummaryApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBasketballLineupSummary: build.query<BasketballLineupSummaryRecord, LineupOfDivision & { userId: string }>({
      query: ({ draftId, gameweekNumber, divisionId, userId }) => ({
        api,
        endpoint: `${GET_DRAFT_LINEUPS_ENDPOINT}${encodeURIComponent(draftId)}/lineups?${new URLSearchParams({
          sport: Sports.VexaloBasketball,
          gw: gameweekNumber,
          fullDivisionId: divisionId,
          target: userId,
        })}`,
        needs: 'results',
      }),
      transformResponse: ({ results, ...answer }: BasketballLineupSummaryRecord) => ({
        ...answer,
        results: slotsOf(results).map((slot) => wholeAmericanCandidates([slot])[0] ?? null),
      }),
      keepUnusedDataFor,
    }),
    getBaseballLineupSummary: build.query<BaseballLineupSummaryRecord, LineupOfDivision & { userSlug: string }>({
      query: ({ draftId, gameweekNumber, divisionId, userSlug }) => ({
        endpoint: `${GET_BASEBALL_LINEUP_ENDPOINT}?${new URLSearchParams({
          gw: gameweekNumber,
          manager: userSlug,
          division: divisionId,
          draftId,
        })}`,
        needs: 'results',
      }),
      transformResponse: ({ results }: BaseballLineupSummaryRecord) => ({
        results: wholeAmericanCandidates(slotsOf(results)),
      }),
      keepUnusedDataFor,
    }),
    getLineupHistoricalPerformance: build.query<LineupHistoricalPerformanceRecord, PastLineup>({
      query: (body) => ({
        api,
        endpoint: POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT,
        method: RestMethods.Post,
        body,
        needs: 'performance',
      }),
      transformResponse: ({ performance, ...answer }: LineupHistoricalPerformanceRecord) => ({
        ...answer,
        performance: entriesWith(performance, 'gwNumber', 'totalScore', 'ranking', 'lineup')
          .filter(({ ranking }) => !!ranking.rewards)
          .map((entry) => ({ ...entry, totalCost: entry.totalCost ?? 0 })),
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

export const {
  useGetBaseballLineupSummaryQuery,
  useGetBasketballLineupSummaryQuery,
  useGetCap240OddsQuery,
  useGetLineupHistoricalPerformanceQuery,
} = lineupSummaryApi;
