import type { ReactNode } from 'react';
import { RequestFailure } from './RequestFailure';

interface AnswerProps {
  /** A request of the cache, or what a slice tells of its own. */
  to: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  /** What was asked for is held. It stays while it is asked for anew, and when that fails. */
  isThere: boolean;
  waiting?: ReactNode;
  /** The answer has come, and there is nothing. */
  none?: ReactNode;
  /** In a tile: the failure takes one line. */
  small?: boolean;
  children: ReactNode;
}

/** What was asked for, or why it isn't there: on its way, failed, or none. These three never look alike. */
export const Answer = ({ to, isThere, waiting = null, none = null, small = false, children }: AnswerProps) => {
  if (isThere) return children;
  if (to.isFetching) return waiting;
  return to.isError ? <RequestFailure small={small} onRetry={() => void to.refetch()} /> : none;
};
