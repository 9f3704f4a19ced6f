import { useCap240Indicators } from '@/features/lineupBuilder/useCap240Indicators';
import { selectCurrentFootballLineup, selectFootballSelectedCompetition } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';
import { getRawStrength } from '@/utils/lineupStrength';
import { LineupSummaryCarousel } from './LineupSummaryCarousel';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader, useFootballSubtitle } from './LineupSummaryHeader';
import { SummaryField } from './SummaryField';

const useIndicators = () => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  const { captainPower = 0 } = useAppSelector(selectFootballSelectedCompetition)?.rules ?? {};
  return useCap240Indicators(lineup?.competitionId ?? '', getRawStrength(lineup, captainPower));
};

export const FootballLineupSummary = ({ editMode }: { editMode: boolean }) => (
  <SummaryField>
    <LineupSummaryHeader subtitle={useFootballSubtitle()} />
    <LineupSummaryCarousel indicators={useIndicators()} />
    <LineupSummaryFooter editMode={editMode} />
  </SummaryField>
);
