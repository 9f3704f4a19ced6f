import { Sports } from '@/constants/sports';
import { ONE_HOUR_AS_MS } from '@/constants/time';
import { remembered } from '../../core/memory';
import { padded } from '../../core/numbers';
import { chanceFor } from '../../core/random';
import { gameweekOf } from '../gameweeks';
import { MLB } from '../leagues';
import { pairsOf } from '../pairs';
import { clubsOf } from '../teams';
import type { Game } from '../types';

/** Two clubs meet on three days in a row. */
const SERIES = 3;
/** In hours after the noon before: evenings over there, and an early game. */
const SLOTS = [11, 11.5, 12, 12.5, 14, 5];

/** The ordinary games of a gameweek. */
export const scheduleOf = remembered(120, (gameweek: number): Game[] => {
  const { start } = gameweekOf(Sports.VexaloBaseball, gameweek);
  const pairs = pairsOf(clubsOf(MLB.slug), gameweek);
  const games = Array.from({ length: SERIES }, (_, day) =>
    pairs.flatMap(([home, away], i) => {
      const isRainedOut = day === SERIES - 1 && chanceFor('rain', gameweek, i).happens(0.04);
      return isRainedOut ? [] : [{ day, home: home.id, away: away.id }];
    }),
  );
  return games.flat().map(({ day, home, away }, i) => ({
    id: `b${padded(gameweek)}${padded(i)}`,
    sport: Sports.VexaloBaseball,
    gameweek,
    competition: MLB.slug,
    home,
    away,
    kickOff: start + (day * 24 + (SLOTS[i % SLOTS.length] ?? 0)) * ONE_HOUR_AS_MS,
  }));
});
