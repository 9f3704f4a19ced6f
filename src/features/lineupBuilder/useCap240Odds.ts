import { skipToken } from '@reduxjs/toolkit/query/react';
import { useGetCap240OddsQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { getIsCap240OddsEligible } from '@/utils/lineupStrength';

/** Returns a lineup's odds of winning its division's rewards, or `undefined` if they aren't available. */
export const useCap240Odds = (divisionId: string, rawStrength: number) => {
  const queryParams = getIsCap240OddsEligible(divisionId) && rawStrength ? { divisionId, rawStrength } : skipToken;
  // While new odds are loading, `currentData` is `undefined`, whereas `data` would still contain those of the previous
  // lineup.
  return useGetCap240OddsQuery(queryParams, { refetchOnMountOrArgChange: true }).currentData;
};
