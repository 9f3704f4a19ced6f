import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/records/gameweeks';
import { getFullGameweekId } from '@/utils/gameweeks';

/** Creates a gameweek for tests. It is a football gameweek unless `overrides` contains another sport. */
export const buildGameweek = (
  GwNumber: number,
  StartDate: string,
  EndDate: string,
  overrides: Partial<GameweekRecord> = {},
): GameweekRecord => {
  const sport = overrides.sport ?? Sports.VexaloFootball;
  const Id = `server-id-${GwNumber}`;
  return {
    id: getFullGameweekId(sport, GwNumber),
    sport,
    Id,
    GwNumber,
    DisplayName: `Gameweek ${GwNumber}`,
    StartDate,
    EndDate,
    ...overrides,
  };
};

// The local API's live and next football gameweeks at `TEST_NOW`.
export const LIVE_GAMEWEEK = buildGameweek(560, '2026-12-11T12:00:00Z', '2026-12-14T21:30:00Z', {
  Id: 'football-gw0560',
});
export const NEXT_GAMEWEEK = buildGameweek(561, '2026-12-14T21:30:00Z', '2026-12-18T12:00:00Z', {
  Id: 'football-gw0561',
});
