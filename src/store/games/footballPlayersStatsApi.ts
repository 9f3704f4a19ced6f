import { GET_PLAYER_MOMENTUM, GET_PLAYER_STATS } from '@/api/endpoints';
import { withValues } from '@/api/withValues';
import type { PlayerInGameKey, PlayerMomentumRecord } from '@/records/games';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { apiSlice } from '@/store/apiSlice';

/** What screens ask about one football player in one game. */
export const footballPlayersStatsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerStats: build.query<FootballScoreSheetRecord, PlayerInGameKey>({
      query: ({ gameId, playerId }) => ({
        endpoint: `${withValues(GET_PLAYER_STATS, { playerId, gameId })}?withPickscore=1&withQBScores=1&withOdds=1`,
        needs: 'player',
      }),
      keepUnusedDataFor: 1800,
    }),
    getPlayerMomentum: build.query<PlayerMomentumRecord, PlayerInGameKey>({
      query: ({ gameId, playerId }) => ({
        endpoint: `${GET_PLAYER_MOMENTUM}?playerId=${encodeURIComponent(playerId)}&gameId=${encodeURIComponent(gameId)}`,
        needs: 'gameId',
      }),
    }),
  }),
});

export const { useGetPlayerStatsQuery, useGetPlayerMomentumQuery } = footballPlayersStatsApi;
