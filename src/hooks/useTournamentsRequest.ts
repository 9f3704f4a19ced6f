import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectGameweekTournaments, selectTournamentsStatus } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/**
 * Returns the request state of the selected gameweek's tournaments, for a picker. Selecting a gameweek fetches its
 * tournaments, so this hook doesn't.
 */
export const useTournamentsRequest = () => {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectTournamentsStatus);
  return {
    currentData: useAppSelector(selectGameweekTournaments),
    isFetching: status === 'pending',
    isError: status === 'failed',
    refetch: () => dispatch(updateGameweekTournaments()),
  };
};
