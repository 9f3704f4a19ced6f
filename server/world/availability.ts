import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { memoize } from '../core/memory';
import { createRandom, type Random } from '../core/random';
import { getGameweek, type Sport } from './gameweeks';
import { playersOf } from './players';
import type { Player } from './types';

interface Availability {
  status: AvailabilityStatuses;
  /** How certain the status is, in percent. */
  reliability: number;
  motive: string;
  source: string;
  /** Timestamps of the status's start and its expected end. */
  since: number;
  until?: number;
}

/** Number of gameweeks that a status lasts. */
const STATUS_GAMEWEEKS = 6;
const getFirstStatusGameweek = (gameweek: number) => gameweek - (gameweek % STATUS_GAMEWEEKS);
const getRandom = (player: Player, gameweek: number) =>
  createRandom('availability', player.id, getFirstStatusGameweek(gameweek));

const { Available, GameTimeDecision, Injury, Suspension, Unknown } = AvailabilityStatuses;
const pickStatus = (random: Random) => {
  const roll = random.next();
  if (roll < 0.06) return Injury;
  if (roll < 0.08) return Suspension;
  if (roll < 0.11) return GameTimeDecision;
  return roll < 0.12 ? Unknown : Available;
};

const INJURIES = ['hamstring', 'Sprained ankle', 'knee injury', 'groin strain', 'concussion protocol'];
const SOURCES = ['Club website', 'Press conference', 'Local press'];

/** Returns whether a player can play in a gameweek, and why not. */
export const availabilityOf = (player: Player, gameweek: number): Availability => {
  const random = getRandom(player, gameweek);
  const status = pickStatus(random);
  const source = random.pick(SOURCES);
  const since = getGameweek(player.sport, getFirstStatusGameweek(gameweek)).start;
  const until = getGameweek(player.sport, getFirstStatusGameweek(gameweek) + STATUS_GAMEWEEKS).start;
  if (status === Injury) return { status, reliability: 100, motive: random.pick(INJURIES), source, since, until };
  if (status === Suspension) {
    const motive = player.sport === Sports.VexaloFootball ? 'Red card suspension' : 'disciplinary';
    return { status, reliability: 100, motive, source, since, until };
  }
  if (status === GameTimeDecision) return { status, reliability: 50, motive: 'illness', source, since };
  if (status === Unknown) return { status, reliability: 0, motive: '', source: '', since };
  return { status, reliability: random.chance(0.05) ? 75 : 100, motive: '', source: '', since };
};

const getUnavailablePlayers = memoize(
  100,
  (sport: Sport, firstGameweek: number) =>
    new Set(
      playersOf(sport).filter((player) => {
        const status = pickStatus(getRandom(player, firstGameweek));
        return status === Injury || status === Suspension;
      }),
    ),
  (sport, firstGameweek) => sport + firstGameweek,
);
/** Whether a player is injured or suspended in a gameweek. */
export const isOut = (player: Player, gameweek: number) =>
  getUnavailablePlayers(player.sport, getFirstStatusGameweek(gameweek)).has(player);
