import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectGameweekTournaments, selectTournamentsAnswer } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** For a picker of the gameweek's tournaments, which come with the gameweek: how it goes with them. */
export const useTournamentsRequest = () => {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(selectTournamentsAnswer);
  return {
    currentData: useAppSelector(selectGameweekTournaments),
    isFetching: answer === 'awaited',
    isError: answer === 'failed',
    refetch: () => dispatch(updateGameweekTournaments()),
  };
};
