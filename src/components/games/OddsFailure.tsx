import { useTeamsStats } from '@/hooks/useTeamsStats';
import { useTranslate } from '@/hooks/useTranslate';
import { FailureLine } from '@/kit/lists/FailureLine';
import type { GameweekRecord } from '@/records/gameweeks';

/** An error message above a list, shown if the gameweek's odds and standings failed to load. */
export const OddsFailure = ({ gameweek }: { gameweek?: GameweekRecord | null }) => (
  <FailureLine name={useTranslate()('lineupBuilder.moreStats.odds')} request={useTeamsStats(gameweek)} />
);
