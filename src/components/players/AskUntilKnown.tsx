import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useFresh } from '@/hooks/useFresh';
import { useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/** Stands beside a toggle of which nobody has told yet. Its `key` says whom it asks about. */
export const AskUntilKnown = ({ ask }: { ask: () => unknown }) => {
  // Signing out empties the store under the screens that are still on their way out.
  useFresh(ask, ONE_MINUTE_AS_MS, { when: useAppSelector(selectIsConnected) });
  return null;
};
