import { requestOf } from '@/store/answer';
import { fetchMissingLists } from '@/store/leagues/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** For a picker of these competitions: how it goes with them. */
export const useCompetitionsRequest = (competitions: readonly unknown[]) => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.eligibleCompetitions.answer);
  return requestOf(answer, () => dispatch(fetchMissingLists()), competitions);
};
