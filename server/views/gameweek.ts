import { Sports } from '@/constants/sports';
import type { GameweekResponse } from '@/records/gameweeks';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { gameweekId, getAlternativeGameweekId, type Gameweek } from '../world/gameweeks';
import { toIsoTime } from './date';

const getDisplayName = ({ sport, number }: Gameweek) => {
  if (sport === Sports.VexaloBaseball) return `GW ${number}: ${number % 2 ? 'Midweek' : 'Weekend'}`;
  if (sport === Sports.VexaloBasketball) return `Gameweek ${number}`;
  // For gameweeks of this tournament, the app shows only the part after the colon.
  return number % 16 === 8
    ? `Nations Trophy: Matchday ${number / 8 - 60}`
    : `Gameweek ${getDisplayedGameweekNumber(number)}`;
};

export const toGameweekRecord = (gameweek: Gameweek): GameweekResponse => ({
  Id: gameweekId(gameweek),
  GwId: getAlternativeGameweekId(gameweek),
  GwNumber: gameweek.number,
  VexaloGwNumber: gameweek.sport === Sports.VexaloFootball ? getDisplayedGameweekNumber(gameweek.number) : undefined,
  DisplayName: getDisplayName(gameweek),
  StartDate: toIsoTime(gameweek.start),
  EndDate: toIsoTime(gameweek.end),
});
