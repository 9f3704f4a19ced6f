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
const GAMEWEEKS_PER_STATUS = 6;
const getStatusStartGameweek = (gameweek: number) => gameweek - (gameweek % GAMEWEEKS_PER_STATUS);
const createStatusRandom = (player: Player, gameweek: number) =>
  createRandom('availability', player.id, getStatusStartGameweek(gameweek));

const { Available, GameTimeDecision, Injury, Suspension, Unknown } = AvailabilityStatuses;
const pickAvailabilityStatus = (random: Random) => {
  const roll = random.next();
  if (roll < 0.06) return Injury;
  if (roll < 0.08) return Suspension;
  if (roll < 0.11) return GameTimeDecision;
  return roll < 0.12 ? Unknown : Available;
};

const INJURIES = ['hamstring', 'Sprained ankle', 'knee injury', 'Groin strain', 'Concussion protocol'];
const NEWS_SOURCES = ['Club website', 'Press conference', 'Local press'];

/** Returns a player's availability in a gameweek, with the reason if they can't play. */
export const availabilityOf = (player: Player, gameweek: number): Availability => {
  const random = createStatusRandom(player, gameweek);
  const status = pickAvailabilityStatus(random);
  const source = random.pick(NEWS_SOURCES);
  const since = getGameweek(player.sport, getStatusStartGameweek(gameweek)).start;
  const until = getGameweek(player.sport, getStatusStartGameweek(gameweek) + GAMEWEEKS_PER_STATUS).start;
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
        const status = pickAvailabilityStatus(createStatusRandom(player, firstGameweek));
        return status === Injury || status === Suspension;
      }),
    ),
  (sport, firstGameweek) => sport + firstGameweek,
);
/** Whether a player is injured or suspended in a gameweek. */
export const isOut = (player: Player, gameweek: number) =>
  getUnavailablePlayers(player.sport, getStatusStartGameweek(gameweek)).has(player);
