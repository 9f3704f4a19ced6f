import { skipToken } from '@reduxjs/toolkit/query/react';
import { useGetCap240OddsQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { getIsCap240OddsEligible } from '@/utils/lineupStrength';

/** How likely a lineup reaches the rewards of its division, where that is known. */
export const useCap240Indicators = (divisionId: string, rawStrength: number) => {
  const asked = getIsCap240OddsEligible(divisionId) && rawStrength ? { divisionId, rawStrength } : skipToken;
  // Until they come, `data` would be those of the lineup before.
  return useGetCap240OddsQuery(asked, { refetchOnMountOrArgChange: true }).currentData;
};
