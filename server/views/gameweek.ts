import { Sports } from '@/constants/sports';
import type { GameweekAnswer } from '@/records/gameweeks';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { gameweekId, secondGameweekId, type Gameweek } from '../world/gameweeks';
import { isoTime } from './date';

const nameOf = ({ sport, number }: Gameweek) => {
  if (sport === Sports.VexaloBaseball) return `GW ${number}: ${number % 2 ? 'Midweek' : 'Weekend'}`;
  if (sport === Sports.VexaloBasketball) return `Gameweek ${number}`;
  // The app shows some gameweeks by what follows the colon.
  return number % 16 === 8
    ? `Nations Trophy: Matchday ${number / 8 - 60}`
    : `Gameweek ${getShownGameweekNumber(number)}`;
};

export const gameweekRecord = (gameweek: Gameweek): GameweekAnswer => ({
  Id: gameweekId(gameweek),
  GwId: secondGameweekId(gameweek),
  GwNumber: gameweek.number,
  VexaloGwNumber: gameweek.sport === Sports.VexaloFootball ? getShownGameweekNumber(gameweek.number) : undefined,
  DisplayName: nameOf(gameweek),
  StartDate: isoTime(gameweek.start),
  EndDate: isoTime(gameweek.end),
});
