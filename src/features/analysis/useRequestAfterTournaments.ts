import { useEffect, useEffectEvent } from 'react';
import { Sports } from '@/constants/sports';
import { updateGameweekTournaments } from '@/store/gameweeks/selection';
import { selectTournamentsStatus } from '@/store/gameweeks/tournamentSelectors';
import type { RequestStatus } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface ListRequest {
  status: RequestStatus;
  load: () => void;
}
/**
 * Returns `listRequest` once the gameweek's tournaments, which the list depends on, are loaded. Until then, returns the
 * request for the tournaments, which is retried if it failed earlier.
 */
export const useRequestAfterTournaments = (listRequest: ListRequest): ListRequest & { hasNoData: boolean } => {
  const dispatch = useAppDispatch();
  const tournamentsStatus = useAppSelector((state) => selectTournamentsStatus(state, Sports.VexaloFootball));
  const fetchTournaments = () => void dispatch(updateGameweekTournaments());
  const retryIfFailed = useEffectEvent(() => {
    if (tournamentsStatus === 'failed') fetchTournaments();
  });
  useEffect(() => retryIfFailed(), []);
  return tournamentsStatus === 'succeeded'
    ? { ...listRequest, hasNoData: false }
    : { status: tournamentsStatus, load: fetchTournaments, hasNoData: tournamentsStatus === 'idle' };
};
