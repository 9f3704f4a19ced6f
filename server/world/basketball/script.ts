import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { BasketballPositionsShort as Position } from '@/constants/positions';
import { remembered } from '../../core/memory';
import { sumOf } from '../../core/numbers';
import { chanceFor, type Chance } from '../../core/random';
import { isOut } from '../availability';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';
import { FORWARDS, GUARDS } from './players';

/** In order of time. */
export interface Play {
  type: Type;
  /** 0 for the home side, 1 for the other. */
  side: 0 | 1;
  by?: Player;
  /** Who assisted, stole or blocked. */
  other?: Player;
  /** For the side. */
  points: number;
  /** The scores after the play. */
  scores: readonly [home: number, away: number];
}

export interface Side {
  team: string;
  starters: Player[];
  bench: Player[];
  out: Player[];
  /** Who is on court in each stint. */
  stints: Player[][];
}

export interface Script {
  sides: readonly [home: Side, away: Side];
  plays: Play[];
}

export const PLAYS = 400;
const QUARTERS = 4;
const STINTS = 12;
/** A team changes players after so many plays. */
export const stintOf = (play: number) => Math.min(Math.floor((play * STINTS) / PLAYS), STINTS - 1);
export const quarterOf = (play: number) => Math.min(Math.floor((play * QUARTERS) / PLAYS), QUARTERS - 1) + 1;
const SECONDS = 12 * 60;
/** What the game clock shows, in seconds. */
export const clockAt = (play: number) => {
  const inQuarter = PLAYS / QUARTERS;
  return play >= PLAYS ? 0 : Math.round(SECONDS * (1 - ((play % inQuarter) + 1) / inQuarter));
};
const MINUTES = 48;
/** How long a stint has lasted after so many plays, in full minutes. */
export const minutesOf = (stint: number, plays: number) =>
  Math.min(Math.floor((plays * MINUTES) / PLAYS) - (stint * MINUTES) / STINTS, MINUTES / STINTS);

const BENCH = 5;
/** Who plays in a quarter's three stints: the first five of the list start. */
const ROTATION = [
  [0, 1, 2, 3, 4],
  [0, 1, 5, 6, 7],
  [2, 3, 4, 5, 8],
];

const pickSide = (game: Game, team: string, chance: Chance): Side => {
  const squad = squadOf(findTeam(team), game.kickOff);
  const form = new Map(squad.map((player) => [player, player.talent + chance.swing() * 3]));
  const ready = squad
    .filter((player) => !isOut(player, game.gameweek))
    .sort((a, b) => (form.get(b) ?? 0) - (form.get(a) ?? 0));
  const take = (positions: readonly string[], count: number) =>
    Array.from({ length: count }).flatMap(() => {
      const place = ready.findIndex(({ position }) => positions.includes(position));
      return ready.splice(Math.max(place, 0), 1);
    });
  const starters = [...take(GUARDS, 2), ...take(FORWARDS, 2), ...take([Position.C], 1)];
  const bench = ready.splice(0, BENCH);
  const rotation = [...starters, ...bench];
  const stints = Array.from({ length: STINTS }, (_, stint) => {
    // The best ones end the game.
    const places = (stint === STINTS - 1 ? ROTATION[0] : ROTATION[stint % ROTATION.length]) ?? [];
    return places.flatMap((place) => rotation[place] ?? []);
  });
  const played = new Set(rotation);
  return { team, starters, bench, out: squad.filter((player) => !played.has(player)), stints };
};

/** Whom a play falls to. */
interface Wheel {
  players: Player[];
  sums: number[];
}
const wheelOf = (players: Player[], weightOf: (player: Player) => number): Wheel => {
  let sum = 0;
  return { players, sums: players.map((player) => (sum += weightOf(player))) };
};
const spin = (chance: Chance, { players, sums }: Wheel) => {
  const place = chance.next() * (sums.at(-1) ?? 0);
  return players[sums.findIndex((sum) => place < sum)];
};

/** Better players get more of everything, and big ones more of what falls down. */
const wheelsOf = (players: Player[]) => ({
  players,
  shooters: wheelOf(players, ({ talent }) => talent ** 2),
  passers: wheelOf(players, ({ talent, position }) => talent * (GUARDS.includes(position) ? 3 : 1)),
  jumpers: wheelOf(players, ({ talent, height }) => talent * (height - 175)),
});

const strengthOf = ({ stints }: Side) => {
  const players = stints.flat();
  return sumOf(players, ({ talent }) => talent) / players.length;
};

const play = (sides: Script['sides'], chance: Chance): Play[] => {
  const plays: Play[] = [];
  const wheels = sides.map(({ stints }) => stints.map(wheelsOf));
  const advantage = (strengthOf(sides[0]) - strengthOf(sides[1]) + 4) / 800;
  let scores: Play['scores'] = [0, 0];
  let side: 0 | 1 = chance.happens(0.5) ? 0 : 1;
  let shooter: Player | undefined;
  let freeThrows = 0;
  let isLoose = false;
  const turn = () => {
    side = side === 0 ? 1 : 0;
  };
  const onCourt = (of: 0 | 1) => wheels[of]?.[stintOf(plays.length)] as ReturnType<typeof wheelsOf>;
  const add = (type: Type, by?: Player, other?: Player, points = 0) => {
    if (points) scores = side === 0 ? [scores[0] + points, scores[1]] : [scores[0], scores[1] + points];
    plays.push({ type, side, by, other, points, scores });
  };

  const shoot = () => {
    const [own, others] = [onCourt(side), onCourt(side === 0 ? 1 : 0)];
    const isFar = shooter?.position !== Position.C && chance.happens(0.42);
    const isMade = chance.happens((isFar ? 0.36 : 0.54) + (side === 0 ? advantage : -advantage));
    if (!isMade) {
      add(
        isFar ? Type.ThreePointMiss : Type.TwoPointMiss,
        shooter,
        chance.happens(0.1) ? spin(chance, others.jumpers) : undefined,
      );
      isLoose = true;
      return;
    }
    const helper = chance.happens(0.75) ? spin(chance, own.passers) : undefined;
    add(
      isFar ? Type.ThreePointMade : Type.TwoPointMade,
      shooter,
      helper === shooter ? undefined : helper,
      isFar ? 3 : 2,
    );
    turn();
  };
  const throwFreely = () => {
    const isMade = chance.happens(0.55 + (shooter?.talent ?? 0) / 300);
    add(isMade ? Type.FreeThrowMade : Type.FreeThrowMiss, shooter, undefined, isMade ? 1 : 0);
    freeThrows--;
    if (freeThrows) return;
    if (isMade) turn();
    else isLoose = true;
  };
  const foul = () => {
    const isShooting = chance.happens(0.6);
    turn(); // the foul is the other side's
    add(isShooting ? Type.ShootingFoul : Type.PersonalFoul, chance.pick(onCourt(side).players));
    turn();
    if (isShooting) freeThrows = 2;
  };
  const attack = () => {
    const draw = chance.next();
    shooter = spin(chance, onCourt(side).shooters);
    if (draw < 0.02) add(Type.TeamTimeout);
    else if (draw < 0.12) {
      add(Type.Turnover, shooter, chance.happens(0.55) ? spin(chance, onCourt(side === 0 ? 1 : 0).passers) : undefined);
      turn();
    } else if (draw < 0.24) foul();
    else shoot();
  };

  while (plays.length < PLAYS) {
    const place = plays.length;
    if (place === PLAYS - 2) {
      // Nobody stays for overtime.
      if (scores[0] === scores[1]) add(Type.TwoPointMade, spin(chance, onCourt(side).shooters), undefined, 2);
      else add(Type.TeamTimeout);
    } else if (place === PLAYS - 1 || quarterOf(place) !== quarterOf(place + 1)) {
      add(Type.EndPeriod);
      [freeThrows, isLoose] = [0, false];
    } else if (place === 0) add(Type.OpenTip, spin(chance, onCourt(side).jumpers));
    else if (stintOf(place) !== stintOf(place - 1)) add(Type.LineupChange);
    else if (freeThrows) throwFreely();
    else if (isLoose) {
      if (chance.happens(0.74)) turn();
      add(Type.Rebound, spin(chance, onCourt(side).jumpers));
      isLoose = false;
    } else attack();
  }
  return plays;
};

/** All that happens in a game. */
export const writeScript = (game: Game): Script => {
  const chance = chanceFor('script', game.id);
  const sides = [pickSide(game, game.home, chance), pickSide(game, game.away, chance)] as const;
  return { sides, plays: play(sides, chance) };
};

/** The scripts of the games that are watched. Of all others, only the outcome is kept. */
export const scriptOf = remembered(30, writeScript, ({ id }: Game) => id);
