import { requestOf } from '@/store/answer';
import { fetchMissingLists } from '@/store/leagues/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** For a list of leagues, seasons or competitions, of which some may be held: how it goes with them. */
export const useListRequest = (name: 'eligibleCompetitions' | 'leagues' | 'seasons', held?: readonly unknown[]) => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state[name].answer);
  return requestOf(answer, () => dispatch(fetchMissingLists()), held);
};
