import { GET_GAMEWEEK_CENTER_PICK_SCORE_EXTRA_DATA } from '@/api/endpoints';
import type { PickScoreExtraDataRecord } from '@/records/analysis';
import { apiSlice } from '@/store/apiSlice';

interface PickScoreExtraDataQuery {
  competitionsEligibleIds: readonly string[];
  gameweekId: string;
  playerId: string;
  playerPosition: string;
}

export const pickScoreExtraDataApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /**
     * Returns the positions a player has played in, and the average scores of players against the next opponent, by
     * position.
     */
    getPickScoreExtraData: build.query<PickScoreExtraDataRecord, PickScoreExtraDataQuery>({
      query: ({ competitionsEligibleIds, gameweekId, playerId, playerPosition }) => {
        const query = [
          ['playerId', playerId],
          ['position', playerPosition],
          ['gwId', gameweekId],
          ...competitionsEligibleIds.map((id) => ['competitionsEligible', id]),
        ].map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`);
        return { endpoint: `${GET_GAMEWEEK_CENTER_PICK_SCORE_EXTRA_DATA}?${query.join('&')}` };
      },
    }),
  }),
});

export const { useGetPickScoreExtraDataQuery } = pickScoreExtraDataApi;
