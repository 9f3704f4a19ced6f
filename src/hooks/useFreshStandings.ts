import { GW_SCREEN_AUTO_REFRESH_INTERVAL } from '@/constants/gameweeks';
import type { GameweekRecord } from '@/records/gameweeks';
import { updateLineupsOf } from '@/store/results/managersApi';
import { useAppDispatch } from '@/store/store';
import { useFresh } from './useFresh';

/**
 * For all that tells how a gameweek goes, on a page or in a sheet above it: lineups, rankings, players. `update` is called
 * after each interval, a minute unless another is given, and on every return. It looks itself whether anything can have
 * changed: see `areStandingsOld`. `shown` names what is shown, and is empty until that is known.
 */
export const useFreshStandings = (update: () => unknown, shown: string, interval = GW_SCREEN_AUTO_REFRESH_INTERVAL) =>
  useFresh(update, interval, { when: !!shown, reason: shown });

/** The same for a manager's lineups: a sheet that shows some of them covers the list that asks for them. */
export const useFreshLineups = (managerSlug: string, gameweek: GameweekRecord | null | undefined) => {
  const dispatch = useAppDispatch();
  const update = () => gameweek && dispatch(updateLineupsOf(managerSlug, gameweek));
  useFreshStandings(update, gameweek && managerSlug ? `${managerSlug} ${gameweek.id}` : '');
};
