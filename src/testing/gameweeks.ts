import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { getFullGameweekId } from '@/utils/gameweeks';

/** A gameweek with these dates; football's unless another sport is given. */
export const buildGameweek = (
  GwNumber: number,
  StartDate: string,
  EndDate: string,
  fields: Partial<GameweekRecord> = {},
): GameweekRecord => {
  const sport = fields.sport ?? Sports.VexaloFootball;
  const Id = `server-id-${GwNumber}`;
  return {
    id: getFullGameweekId(sport, GwNumber),
    sport,
    Id,
    GwNumber,
    DisplayName: `Gameweek ${GwNumber}`,
    StartDate,
    EndDate,
    ...fields,
  };
};

// Football's gameweeks of the local API: at `TEST_NOW` one is on, and one comes next.
export const LIVE_GAMEWEEK = buildGameweek(560, '2026-12-11T12:00:00Z', '2026-12-14T21:30:00Z', {
  Id: 'football-gw0560',
});
export const NEXT_GAMEWEEK = buildGameweek(561, '2026-12-14T21:30:00Z', '2026-12-18T12:00:00Z', {
  Id: 'football-gw0561',
});
