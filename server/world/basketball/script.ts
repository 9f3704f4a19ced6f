import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { BasketballPositionsShort as Position } from '@/constants/positions';
import { memoize } from '../../core/memory';
import { sumBy } from '../../core/numbers';
import { createRandom, type Random } from '../../core/random';
import { isOut } from '../availability';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';
import { FORWARD_POSITIONS, GUARD_POSITIONS } from './players';

/** A play, such as a shot, a foul or a rebound. */
export interface Play {
  type: Type;
  /** 0 for the home side, 1 for the away side. */
  side: 0 | 1;
  by?: Player;
  /** The player who assisted, stole the ball or blocked the shot. */
  other?: Player;
  /** Points that the side scores with the play. */
  points: number;
  /** The scores after the play. */
  scores: readonly [home: number, away: number];
}

export interface Side {
  team: string;
  starters: Player[];
  bench: Player[];
  out: Player[];
  /** Players on the court in each stint. Teams only substitute players between stints. */
  stints: Player[][];
}

export interface Script {
  sides: readonly [home: Side, away: Side];
  plays: Play[];
}

export const PLAYS_PER_GAME = 400;
const QUARTERS_PER_GAME = 4;
const STINTS_PER_GAME = 12;
/** Returns the index of the stint that a play belongs to. */
export const getStintIndex = (play: number) =>
  Math.min(Math.floor((play * STINTS_PER_GAME) / PLAYS_PER_GAME), STINTS_PER_GAME - 1);
export const getQuarter = (play: number) =>
  Math.min(Math.floor((play * QUARTERS_PER_GAME) / PLAYS_PER_GAME), QUARTERS_PER_GAME - 1) + 1;
const SECONDS_PER_QUARTER = 12 * 60;
/** Returns the time left in the quarter after a play, in seconds. */
export const getSecondsLeft = (play: number) => {
  const playsPerQuarter = PLAYS_PER_GAME / QUARTERS_PER_GAME;
  return play >= PLAYS_PER_GAME
    ? 0
    : Math.round(SECONDS_PER_QUARTER * (1 - ((play % playsPerQuarter) + 1) / playsPerQuarter));
};
const GAME_MINUTES = 48;
/** Returns how many full minutes of a stint have been played after the given number of plays. */
export const getMinutesPlayed = (stint: number, plays: number) =>
  Math.min(
    Math.floor((plays * GAME_MINUTES) / PLAYS_PER_GAME) - (stint * GAME_MINUTES) / STINTS_PER_GAME,
    GAME_MINUTES / STINTS_PER_GAME,
  );

const BENCH_SIZE = 5;
/** Indices of the players on the court in the three stints of a quarter. The first five players are the starters. */
const ROTATION = [
  [0, 1, 2, 3, 4],
  [0, 1, 5, 6, 7],
  [2, 3, 4, 5, 8],
];

const createSide = (game: Game, team: string, random: Random): Side => {
  const squad = squadOf(findTeam(team), game.kickOff);
  const formByPlayer = new Map(squad.map((player) => [player, player.talent + random.deviation() * 3]));
  const availablePlayers = squad
    .filter((player) => !isOut(player, game.gameweek))
    .sort((a, b) => (formByPlayer.get(b) ?? 0) - (formByPlayer.get(a) ?? 0));
  const takePlayers = (positions: readonly string[], count: number) =>
    Array.from({ length: count }).flatMap(() => {
      const place = availablePlayers.findIndex(({ position }) => positions.includes(position));
      return availablePlayers.splice(Math.max(place, 0), 1);
    });
  const starters = [
    ...takePlayers(GUARD_POSITIONS, 2),
    ...takePlayers(FORWARD_POSITIONS, 2),
    ...takePlayers([Position.C], 1),
  ];
  const bench = availablePlayers.splice(0, BENCH_SIZE);
  const rotation = [...starters, ...bench];
  const stints = Array.from({ length: STINTS_PER_GAME }, (_, stint) => {
    // The starters always play the last stint.
    const indices = (stint === STINTS_PER_GAME - 1 ? ROTATION[0] : ROTATION[stint % ROTATION.length]) ?? [];
    return indices.flatMap((place) => rotation[place] ?? []);
  });
  const selectedPlayers = new Set(rotation);
  return { team, starters, bench, out: squad.filter((player) => !selectedPlayers.has(player)), stints };
};

/** Players with running totals of their weights, for a weighted random choice. */
interface WeightedPlayers {
  players: Player[];
  runningTotals: number[];
}
const weighPlayers = (players: Player[], getWeight: (player: Player) => number): WeightedPlayers => {
  let sum = 0;
  return { players, runningTotals: players.map((player) => (sum += getWeight(player))) };
};
const pickPlayer = (random: Random, { players, runningTotals }: WeightedPlayers) => {
  const place = random.next() * (runningTotals.at(-1) ?? 0);
  return players[runningTotals.findIndex((sum) => place < sum)];
};

/**
 * Returns the players with their weights as shooters, passers and rebounders. Better players have higher weights, and
 * so do guards as passers and tall players as rebounders.
 */
const weighByRole = (players: Player[]) => ({
  players,
  shooters: weighPlayers(players, ({ talent }) => talent ** 2),
  passers: weighPlayers(players, ({ talent, position }) => talent * (GUARD_POSITIONS.includes(position) ? 3 : 1)),
  rebounders: weighPlayers(players, ({ talent, height }) => talent * (height - 175)),
});

const getStrength = ({ stints }: Side) => {
  const players = stints.flat();
  return sumBy(players, ({ talent }) => talent) / players.length;
};

const play = (sides: Script['sides'], random: Random): Play[] => {
  const plays: Play[] = [];
  const weights = sides.map(({ stints }) => stints.map(weighByRole));
  const advantage = (getStrength(sides[0]) - getStrength(sides[1]) + 4) / 800;
  let scores: Play['scores'] = [0, 0];
  let side: 0 | 1 = random.chance(0.5) ? 0 : 1;
  let shooter: Player | undefined;
  let freeThrowsLeft = 0;
  let isBallLoose = false;
  const switchSides = () => {
    side = side === 0 ? 1 : 0;
  };
  const onCourt = (team: 0 | 1) => weights[team]?.[getStintIndex(plays.length)] as ReturnType<typeof weighByRole>;
  const addPlay = (type: Type, by?: Player, other?: Player, points = 0) => {
    if (points) scores = side === 0 ? [scores[0] + points, scores[1]] : [scores[0], scores[1] + points];
    plays.push({ type, side, by, other, points, scores });
  };

  const shoot = () => {
    const [attackers, defenders] = [onCourt(side), onCourt(side === 0 ? 1 : 0)];
    const isThreePointer = shooter?.position !== Position.C && random.chance(0.42);
    const isMade = random.chance((isThreePointer ? 0.36 : 0.54) + (side === 0 ? advantage : -advantage));
    if (!isMade) {
      addPlay(
        isThreePointer ? Type.ThreePointMiss : Type.TwoPointMiss,
        shooter,
        random.chance(0.1) ? pickPlayer(random, defenders.rebounders) : undefined,
      );
      isBallLoose = true;
      return;
    }
    const assister = random.chance(0.75) ? pickPlayer(random, attackers.passers) : undefined;
    addPlay(
      isThreePointer ? Type.ThreePointMade : Type.TwoPointMade,
      shooter,
      assister === shooter ? undefined : assister,
      isThreePointer ? 3 : 2,
    );
    switchSides();
  };
  const shootFreeThrow = () => {
    const isMade = random.chance(0.55 + (shooter?.talent ?? 0) / 300);
    addPlay(isMade ? Type.FreeThrowMade : Type.FreeThrowMiss, shooter, undefined, isMade ? 1 : 0);
    freeThrowsLeft--;
    if (freeThrowsLeft) return;
    if (isMade) switchSides();
    else isBallLoose = true;
  };
  const commitFoul = () => {
    const isShooting = random.chance(0.6);
    switchSides(); // the other side commits the foul
    addPlay(isShooting ? Type.ShootingFoul : Type.PersonalFoul, random.pick(onCourt(side).players));
    switchSides();
    if (isShooting) freeThrowsLeft = 2;
  };
  const attack = () => {
    const roll = random.next();
    shooter = pickPlayer(random, onCourt(side).shooters);
    if (roll < 0.02) addPlay(Type.TeamTimeout);
    else if (roll < 0.12) {
      addPlay(
        Type.Turnover,
        shooter,
        random.chance(0.55) ? pickPlayer(random, onCourt(side === 0 ? 1 : 0).passers) : undefined,
      );
      switchSides();
    } else if (roll < 0.24) commitFoul();
    else shoot();
  };

  while (plays.length < PLAYS_PER_GAME) {
    const place = plays.length;
    if (place === PLAYS_PER_GAME - 2) {
      // Adds a basket if the score is tied, because there is no overtime.
      if (scores[0] === scores[1]) addPlay(Type.TwoPointMade, pickPlayer(random, onCourt(side).shooters), undefined, 2);
      else addPlay(Type.TeamTimeout);
    } else if (place === PLAYS_PER_GAME - 1 || getQuarter(place) !== getQuarter(place + 1)) {
      addPlay(Type.EndPeriod);
      [freeThrowsLeft, isBallLoose] = [0, false];
    } else if (place === 0) addPlay(Type.OpenTip, pickPlayer(random, onCourt(side).rebounders));
    else if (getStintIndex(place) !== getStintIndex(place - 1)) addPlay(Type.LineupChange);
    else if (freeThrowsLeft) shootFreeThrow();
    else if (isBallLoose) {
      if (random.chance(0.74)) switchSides();
      addPlay(Type.Rebound, pickPlayer(random, onCourt(side).rebounders));
      isBallLoose = false;
    } else attack();
  }
  return plays;
};

/** Simulates a whole game. */
export const writeScript = (game: Game): Script => {
  const random = createRandom('script', game.id);
  const sides = [createSide(game, game.home, random), createSide(game, game.away, random)] as const;
  return { sides, plays: play(sides, random) };
};

/** Returns a game's script. Only a few are cached. Results and statistics of past games are cached separately. */
export const scriptOf = memoize(30, writeScript, ({ id }: Game) => id);
