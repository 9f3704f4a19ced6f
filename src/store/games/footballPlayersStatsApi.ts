import { GET_PLAYER_MOMENTUM, GET_PLAYER_STATS } from '@/api/endpoints';
import { fillPathPlaceholders } from '@/api/fillPathPlaceholders';
import type { PlayerInGameKey, PlayerMomentumRecord } from '@/records/games';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';
import { apiSlice } from '@/store/apiSlice';

/** Requests for one football player's stats in one game. */
export const footballPlayersStatsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getPlayerStats: build.query<FootballScoreSheetRecord, PlayerInGameKey>({
      query: ({ gameId, playerId }) => ({
        endpoint: `${fillPathPlaceholders(GET_PLAYER_STATS, { playerId, gameId })}?withPickscore=1&withQBScores=1&withOdds=1`,
        requiredField: 'player',
      }),
      keepUnusedDataFor: 1800,
    }),
    getPlayerMomentum: build.query<PlayerMomentumRecord, PlayerInGameKey>({
      query: ({ gameId, playerId }) => ({
        endpoint: `${GET_PLAYER_MOMENTUM}?playerId=${encodeURIComponent(playerId)}&gameId=${encodeURIComponent(gameId)}`,
        requiredField: 'gameId',
      }),
    }),
  }),
});

export const { useGetPlayerStatsQuery, useGetPlayerMomentumQuery } = footballPlayersStatsApi;
