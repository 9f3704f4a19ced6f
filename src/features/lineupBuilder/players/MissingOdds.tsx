import type { ReactNode } from 'react';
import { useTeamsStats } from '@/hooks/useTeamsStats';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Label } from '@/kit/text/Label';
import { selectGameweekOfLineup } from '@/store/lineupBuilder/selectedLineup';
import { useAppSelector } from '@/store/store';

/** Replaces missing odds with a loading state, a question mark after an error, or `none` if there are no odds. */
export const MissingOdds = ({ none = null }: { none?: ReactNode }) => {
  const { isFetching, isError } = useTeamsStats(useAppSelector(selectGameweekOfLineup));
  if (isFetching) return <TextSkeleton height={12} maxWidth={30} />;
  return isError ? <Label colorRef="onSurfaceVariant">?</Label> : none;
};
