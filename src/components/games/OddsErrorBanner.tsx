import { useTeamStatsRequest } from '@/hooks/useTeamStats';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestErrorBanner } from '@/kit/lists/RequestErrorBanner';
import type { GameweekRecord } from '@/records/gameweeks';

/** An error message above a list, shown if the gameweek's odds and standings failed to load. */
export const OddsErrorBanner = ({ gameweek }: { gameweek?: GameweekRecord | null }) => (
  <RequestErrorBanner name={useTranslate()('lineupBuilder.moreStats.odds')} request={useTeamStatsRequest(gameweek)} />
);
