import { useTeamsStats } from '@/hooks/useTeamsStats';
import { useTranslate } from '@/hooks/useTranslate';
import { FailureLine } from '@/kit/lists/FailureLine';
import type { GameweekRecord } from '@/records/gameweeks';

/** Above a list whose rows lack a gameweek's odds and standings. */
export const OddsFailure = ({ gameweek }: { gameweek?: GameweekRecord | null }) => (
  <FailureLine name={useTranslate()('lineupBuilder.moreStats.odds')} request={useTeamsStats(gameweek)} />
);
