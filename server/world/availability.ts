import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { remembered } from '../core/memory';
import { chanceFor, type Chance } from '../core/random';
import { gameweekOf, type Sport } from './gameweeks';
import { playersOf } from './players';
import type { Player } from './types';

interface Availability {
  status: AvailabilityStatuses;
  /** Below 100 it is doubtful. */
  reliability: number;
  motive: string;
  source: string;
  /** When it changed last, and when it is expected to end. */
  since: number;
  until?: number;
}

/** It holds for three weeks. */
const GAMEWEEKS = 6;
const firstOf = (gameweek: number) => gameweek - (gameweek % GAMEWEEKS);
const chanceOf = (player: Player, gameweek: number) => chanceFor('availability', player.id, firstOf(gameweek));

const { Available, GameTimeDecision, Injury, Suspension, Unknown } = AvailabilityStatuses;
const statusOf = (chance: Chance) => {
  const draw = chance.next();
  if (draw < 0.06) return Injury;
  if (draw < 0.08) return Suspension;
  if (draw < 0.11) return GameTimeDecision;
  return draw < 0.12 ? Unknown : Available;
};

const INJURIES = ['hamstring', 'Sprained ankle', 'knee injury', 'groin strain', 'concussion protocol'];
const SOURCES = ['Club website', 'Press conference', 'Local press'];

/** Whether a player can play in a gameweek. */
export const availabilityOf = (player: Player, gameweek: number): Availability => {
  const chance = chanceOf(player, gameweek);
  const status = statusOf(chance);
  const source = chance.pick(SOURCES);
  const since = gameweekOf(player.sport, firstOf(gameweek)).start;
  const until = gameweekOf(player.sport, firstOf(gameweek) + GAMEWEEKS).start;
  if (status === Injury) return { status, reliability: 100, motive: chance.pick(INJURIES), source, since, until };
  if (status === Suspension) {
    const motive = player.sport === Sports.VexaloFootball ? 'Red card suspension' : 'disciplinary';
    return { status, reliability: 100, motive, source, since, until };
  }
  if (status === GameTimeDecision) return { status, reliability: 50, motive: 'illness', source, since };
  if (status === Unknown) return { status, reliability: 0, motive: '', source: '', since };
  return { status, reliability: chance.happens(0.05) ? 75 : 100, motive: '', source: '', since };
};

const outSince = remembered(
  100,
  (sport: Sport, first: number) =>
    new Set(
      playersOf(sport).filter((player) => {
        const status = statusOf(chanceOf(player, first));
        return status === Injury || status === Suspension;
      }),
    ),
  (sport, first) => sport + first,
);
/** Injured or suspended. */
export const isOut = (player: Player, gameweek: number) => outSince(player.sport, firstOf(gameweek)).has(player);
