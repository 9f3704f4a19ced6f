import { skipToken } from '@reduxjs/toolkit/query/react';
import { useGetCap240OddsQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectCurrentFootballLineup, selectFootballSelectedCompetition } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { getIsCap240OddsEligible, getRawStrength } from '@/utils/lineupStrength';
import { LineupSummaryCarousel } from './LineupSummaryCarousel';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader, useFootballSubtitle } from './LineupSummaryHeader';
import { SummaryField } from './SummaryField';

/** How likely the lineup reaches the rewards of its division, where that is known. */
const useIndicators = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const { captainPower = 0 } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  const divisionId = lineup?.competitionId ?? '';
  const rawStrength = getRawStrength(lineup, captainPower);
  const asked = getIsCap240OddsEligible(divisionId) && rawStrength ? { divisionId, rawStrength } : skipToken;
  const { data, isError } = useGetCap240OddsQuery(asked, { refetchOnMountOrArgChange: true });
  return asked === skipToken || isError ? undefined : data;
};

export const FootballLineupSummary = ({ editMode }: { editMode: boolean }) => (
  <SummaryField>
    <LineupSummaryHeader subtitle={useFootballSubtitle()} />
    <LineupSummaryCarousel indicators={useIndicators()} />
    <LineupSummaryFooter editMode={editMode} />
  </SummaryField>
);
