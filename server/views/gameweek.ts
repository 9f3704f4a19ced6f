import { Sports } from '@/constants/sports';
import type { GameweekRow } from '@/records/gameweeks';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { gameweekId, getAlternativeGameweekId, type Gameweek } from '../world/gameweeks';
import { toIsoTime } from './date';

const getDisplayName = ({ sport, number }: Gameweek) => {
  if (sport === Sports.VexaloBaseball) return `GW ${number}: ${number % 2 ? 'Midweek' : 'Weekend'}`;
  if (sport === Sports.VexaloBasketball) return `Gameweek ${number}`;
  // The app shows only the part after the colon, because the name contains "Matchday".
  return number % 16 === 8
    ? `Nations Trophy: Matchday ${number / 8 - 60}`
    : `Gameweek ${getDisplayedGameweekNumber(number)}`;
};

export const toGameweekRecord = (gameweek: Gameweek): GameweekRow => ({
  Id: gameweekId(gameweek),
  GwId: getAlternativeGameweekId(gameweek),
  GwNumber: gameweek.number,
  VexaloGwNumber: gameweek.sport === Sports.VexaloFootball ? getDisplayedGameweekNumber(gameweek.number) : undefined,
  DisplayName: getDisplayName(gameweek),
  StartDate: toIsoTime(gameweek.start),
  EndDate: toIsoTime(gameweek.end),
});
