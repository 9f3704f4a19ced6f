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
 * Returns `listRequest` for a list that depends on the gameweek's tournaments. Until these are loaded, returns their
 * request instead, and retries it if it failed earlier.
 */
export const useRequestAfterTournaments = (listRequest: ListRequest): ListRequest & { hasNoData: boolean } => {
  const dispatch = useAppDispatch();
  const tournamentsStatus = useAppSelector((state) => selectTournamentsStatus(state, Sports.VexaloFootball));
  const fetchTournaments = () => void dispatch(updateGameweekTournaments());
  const retry = useEffectEvent(() => {
    if (tournamentsStatus === 'failed') fetchTournaments();
  });
  useEffect(() => retry(), []);
  return tournamentsStatus === 'succeeded'
    ? { ...listRequest, hasNoData: false }
    : { status: tournamentsStatus, load: fetchTournaments, hasNoData: tournamentsStatus === 'idle' };
};
