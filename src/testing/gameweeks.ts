import { Sports } from '@/constants/sports';
import type { GameweekRecord } from '@/store/gameweeks/records';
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
