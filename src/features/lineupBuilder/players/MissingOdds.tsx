import type { ReactNode } from 'react';
import { useTeamStatsRequest } from '@/hooks/useTeamStats';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Label } from '@/kit/text/Label';
import { selectGameweekOfSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';

/** Replaces missing odds with a loading state, a question mark after an error, or `none` if there are no odds. */
export const MissingOdds = ({ none = null }: { none?: ReactNode }) => {
  const { isFetching, isError } = useTeamStatsRequest(useAppSelector(selectGameweekOfSelectedLineup));
  if (isFetching) return <TextSkeleton height={12} maxWidth={30} />;
  return isError ? <Label colorRef="onSurfaceVariant">?</Label> : none;
};
