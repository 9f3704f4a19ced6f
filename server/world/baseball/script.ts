import { BaseballHalf, BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import { BaseballPositionsShort as Position } from '@/constants/positions';
import { memoize } from '../../core/memory';
import { createRandom, type Random } from '../../core/random';
import { isOut } from '../availability';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';
import { HITTER_POSITIONS, PITCHER_POSITIONS } from './players';

interface Pitch {
  outcome: Outcome;
  kind: string;
  /** In miles per hour. */
  speed: number;
  /** Position of the pitch. The strike zone reaches from -1 to 1 in both directions. */
  x: number;
  y: number;
}

/** Runners on first, second and third base. */
type Bases = readonly [Player?, Player?, Player?];

export interface AtBat {
  inning: number;
  half: BaseballHalf;
  /** Place in the batting order, from 1 to 9. */
  order: number;
  hitter: Player;
  pitcher: Player;
  /** Balls and strikes before the last pitch. */
  balls: number;
  strikes: number;
  /** Fouls after the second strike, which don't change the count. */
  fouls: number;
  outcome: Outcome;
  /** Players who scored on the at-bat. */
  runs: Player[];
  isOut: boolean;
  /** Number of outs in the half inning so far, including this at-bat. */
  outs: number;
  /** An attempt to steal a base just before the at-bat. */
  stealing?: { runner: Player; isCaught: boolean };
  /** Scores and bases after the at-bat. */
  scores: readonly [home: number, away: number];
  bases: Bases;
}

/** A change of pitchers: `on` replaces `off`. `before` is the index of the at-bat that follows the change. */
export interface PitchingChange {
  before: number;
  team: string;
  on: Player;
  off: Player;
}

export interface Side {
  team: string;
  /** In batting order. */
  hitters: Player[];
  /** Pitchers who played, starter first. */
  pitchers: Player[];
  bench: Player[];
}

export interface Script {
  sides: readonly [home: Side, away: Side];
  atBats: AtBat[];
  changes: PitchingChange[];
  winner?: Player;
  loser?: Player;
  save?: Player;
  holds: Player[];
}

export const countPitches = ({ balls, strikes, fouls }: Pick<AtBat, 'balls' | 'strikes' | 'fouls'>) =>
  balls + strikes + fouls + 1;

const pickSquad = (game: Game, team: string, random: Random) => {
  const squad = squadOf(findTeam(team), game.kickOff).filter((player) => !isOut(player, game.gameweek));
  const availablePlayers = squad.sort((a, b) => b.talent - a.talent);
  const takePlayer = (position: string) => {
    const index = availablePlayers.findIndex((player) => player.position === position);
    const bestHitterIndex = availablePlayers.findIndex((player) => !PITCHER_POSITIONS.includes(player.position));
    return availablePlayers.splice(index < 0 ? bestHitterIndex : index, 1);
  };
  const hitters = HITTER_POSITIONS.flatMap(takePlayer);
  // Starting pitchers take turns, so one of them is picked at random.
  const starters = availablePlayers.filter(({ position }) => position === Position.SP);
  const relievers = availablePlayers.filter(({ position }) => position === Position.RP);
  const staff = [...random.sample(starters, 1), ...random.sample(relievers)];
  const bench = availablePlayers.filter((player) => !PITCHER_POSITIONS.includes(player.position));
  return { team, hitters, staff, bench };
};

/**
 * Shares of at-bats with each outcome if hitter and pitcher are equally good. All other at-bats are strikeouts or
 * fielded outs.
 */
const ON_BASE_SHARES: [outcome: Outcome, share: number][] = [
  [Outcome.aHR, 0.028],
  [Outcome.aT, 0.004],
  [Outcome.aD, 0.042],
  [Outcome.aS, 0.135],
  [Outcome.bB, 0.08],
  [Outcome.aHBP, 0.01],
  [Outcome.aROE, 0.012],
];
const STRIKEOUT_SHARE = 0.22;
const FIELDED_OUTS = [Outcome.oGO, Outcome.oGO, Outcome.oFO, Outcome.oFO, Outcome.oLO, Outcome.oPO];

const pickOutcome = (random: Random, hitter: Player, pitcher: Player): Outcome => {
  const advantage = 1 + (hitter.talent - pitcher.talent) / 180;
  let roll = random.next();
  for (const [outcome, share] of ON_BASE_SHARES) {
    roll -= share * advantage;
    if (roll < 0) return outcome;
  }
  if (roll < STRIKEOUT_SHARE * (2 - advantage)) return random.chance(0.75) ? Outcome.kKS : Outcome.kKL;
  return random.pick(FIELDED_OUTS);
};

/**
 * Picks the number of balls, strikes and fouls before the last pitch. A walk always follows three balls, and a
 * strikeout two strikes.
 */
const pickPitchCounts = (random: Random, outcome: Outcome) => {
  const isStrikeout = outcome === Outcome.kKS || outcome === Outcome.kKL;
  const balls = outcome === Outcome.bB ? 3 : random.whole(0, 3);
  const strikes = isStrikeout ? 2 : random.whole(0, 2);
  return { balls, strikes, fouls: strikes === 2 ? random.whole(0, 2) : 0 };
};

/** Returns who is on base and who scored after an at-bat that isn't an out. */
const advanceRunners = (bases: Bases, hitter: Player, outcome: Outcome): { bases: Bases; runs: Player[] } => {
  const [first, second, third] = bases;
  const removeEmptyBases = (...players: (Player | undefined)[]) => players.filter((player) => player !== undefined);
  switch (outcome) {
    case Outcome.aHR:
      return { bases: [], runs: removeEmptyBases(third, second, first, hitter) };
    case Outcome.aT:
      return { bases: [undefined, undefined, hitter], runs: removeEmptyBases(third, second, first) };
    case Outcome.aD:
      return { bases: [undefined, hitter, first], runs: removeEmptyBases(third, second) };
    case Outcome.aS:
    case Outcome.aROE:
      return { bases: [hitter, first], runs: removeEmptyBases(third, second) };
    default: // a walk or a hit by pitch: only forced runners advance
      if (!first) return { bases: [hitter, second, third], runs: [] };
      if (!second) return { bases: [hitter, first, third], runs: [] };
      return { bases: [hitter, first, second], runs: removeEmptyBases(third) };
  }
};

const REGULAR_INNINGS = 9;
/**
 * Starters who have thrown more pitches than this are replaced before the next inning. Relievers usually pitch one
 * inning each.
 */
const MAX_STARTER_PITCHES = 88;
/** The largest lead that counts for a save or a hold. */
const MAX_SAVE_LEAD = 3;

type Squad = ReturnType<typeof pickSquad>;

const simulateGame = (sides: readonly [Squad, Squad], random: Random): Script => {
  const atBats: AtBat[] = [];
  const changes: PitchingChange[] = [];
  const scores: [number, number] = [0, 0];
  const nextHitterIndices: [number, number] = [0, 0];
  /**
   * Creates a side's pitching state: the pitchers used so far, the current pitcher's number of pitches, and the lead
   * when they came on.
   */
  const createPitchingState = ({ staff: [starter] }: Squad) => ({ used: [starter as Player], pitches: 0, lead: 0 });
  const pitchingBySide = [createPitchingState(sides[0]), createPitchingState(sides[1])] as const;
  let decision: { winner?: Player; loser?: Player } = {};
  const holds: Player[] = [];

  const pitcherOf = (side: 0 | 1) => pitchingBySide[side].used.at(-1) as Player;
  const leadOf = (side: 0 | 1) => scores[side] - scores[side === 0 ? 1 : 0];

  const changePitcher = (side: 0 | 1) => {
    const { staff, team } = sides[side];
    const pitching = pitchingBySide[side];
    const [previousPitcher, newPitcher] = [pitcherOf(side), staff[pitching.used.length]];
    if (!newPitcher) return;
    const wasClose = pitching.lead > 0 && pitching.lead <= MAX_SAVE_LEAD;
    if (pitching.used.length > 1 && wasClose && leadOf(side) > 0) holds.push(previousPitcher);
    changes.push({ before: atBats.length, team, on: newPitcher, off: previousPitcher });
    pitching.used.push(newPitcher);
    [pitching.pitches, pitching.lead] = [0, leadOf(side)];
  };

  const playHalfInning = (inning: number, batting: 0 | 1) => {
    const fielding = batting === 0 ? 1 : 0;
    const pitching = pitchingBySide[fielding];
    if (inning > 1 && (pitching.used.length > 1 || pitching.pitches > MAX_STARTER_PITCHES)) changePitcher(fielding);
    // Extra innings begin with the previous hitter on second base.
    const { hitters } = sides[batting];
    let bases: Bases = inning > REGULAR_INNINGS ? [undefined, hitters[(nextHitterIndices[batting] + 8) % 9]] : [];
    let outs = 0;
    while (outs < 3) {
      const hitterIndex = nextHitterIndices[batting] % 9;
      const [hitter, pitcher] = [hitters[hitterIndex] as Player, pitcherOf(fielding)];
      let stealing: AtBat['stealing'];
      const [first, second, third] = bases;
      if (first && !second && random.chance(0.07)) {
        // With two outs, runners are never caught, so that each half inning ends with an at-bat.
        stealing = { runner: first, isCaught: outs < 2 && random.chance(0.25) };
        bases = stealing.isCaught ? [undefined, undefined, third] : [undefined, first, third];
        if (stealing.isCaught) outs++;
      }
      const outcome = pickOutcome(random, hitter, pitcher);
      const pitchCounts = pickPitchCounts(random, outcome);
      const isOnBase = ON_BASE_SHARES.some(([pitchOutcome]) => pitchOutcome === outcome);
      const sacrificeRunner = outcome === Outcome.oFO && outs < 2 ? bases[2] : undefined;
      if (!isOnBase) outs++;
      const advanced = isOnBase ? advanceRunners(bases, hitter, outcome) : { bases, runs: [] };
      if (sacrificeRunner) [advanced.bases, advanced.runs] = [[bases[0], bases[1]], [sacrificeRunner]];
      bases = advanced.bases;
      const before = leadOf(batting);
      scores[batting] += advanced.runs.length;
      if (before <= 0 && leadOf(batting) > 0) decision = { winner: pitcherOf(batting), loser: pitcher };
      pitching.pitches += countPitches(pitchCounts);
      nextHitterIndices[batting] = hitterIndex + 1;
      const side = batting === 1 ? BaseballHalf.T : BaseballHalf.B;
      atBats.push({
        inning,
        half: side,
        order: hitterIndex + 1,
        hitter,
        pitcher,
        ...pitchCounts,
        outcome,
        runs: advanced.runs,
        isOut: !isOnBase,
        outs,
        stealing,
        scores: [...scores],
        bases,
      });
      // The game ends as soon as the home side leads in the last inning.
      if (batting === 0 && inning >= REGULAR_INNINGS && leadOf(0) > 0) return;
    }
  };

  for (let inning = 1; inning <= REGULAR_INNINGS || scores[0] === scores[1]; inning++) {
    playHalfInning(inning, 1);
    if (inning < REGULAR_INNINGS || scores[0] <= scores[1]) playHalfInning(inning, 0);
  }
  const winningSide = scores[0] > scores[1] ? 0 : 1;
  const winningSidePitching = pitchingBySide[winningSide];
  const finisher = pitcherOf(winningSide);
  const isSaved =
    finisher !== decision.winner &&
    winningSidePitching.used.length > 1 &&
    winningSidePitching.lead > 0 &&
    winningSidePitching.lead <= MAX_SAVE_LEAD;
  const toSide = (side: 0 | 1): Side => {
    const { team, hitters, bench } = sides[side];
    return { team, hitters, bench, pitchers: pitchingBySide[side].used };
  };
  return {
    sides: [toSide(0), toSide(1)],
    atBats,
    changes,
    ...decision,
    save: isSaved ? finisher : undefined,
    holds: holds.filter((player) => player !== decision.winner && player !== decision.loser),
  };
};

/** Simulates a whole game. */
export const writeScript = (game: Game): Script => {
  const random = createRandom('script', game.id);
  return simulateGame([pickSquad(game, game.home, random), pickSquad(game, game.away, random)], random);
};
/** Returns a game's script. Only a few are cached, enough for the games that are being watched. */
export const scriptOf = memoize(30, writeScript, ({ id }: Game) => id);

/** Returns the number of pitches thrown by the end of each at-bat. */
const getAtBatEnds = memoize(30, ({ atBats }: Script) => {
  let sum = 0;
  return atBats.map((atBat) => (sum += countPitches(atBat)));
});
export const countGamePitches = (script: Script) => getAtBatEnds(script).at(-1) ?? 0;

/** Returns the number of pitches thrown before an inning. */
export const countPitchesBefore = (script: Script, inning: number) =>
  getAtBatEnds(script)[script.atBats.findLastIndex((atBat) => atBat.inning < inning)] ?? 0;

/**
 * Returns the index of the at-bat in progress after the given number of pitches, and how many of these belong to it.
 */
export const findAtBat = (script: Script, pitchCount: number) => {
  if (pitchCount === Infinity) return { place: script.atBats.length, pitches: 0 };
  const atBatEnds = getAtBatEnds(script);
  const index = atBatEnds.findIndex((end) => pitchCount < end);
  const atBatIndex = index < 0 ? atBatEnds.length : index;
  return { place: atBatIndex, pitches: pitchCount - (atBatEnds[atBatIndex - 1] ?? 0) };
};

const PITCH_KINDS: [name: string, speed: number][] = [
  ['Fastball', 95],
  ['Fastball', 95],
  ['Slider', 86],
  ['Curveball', 79],
  ['Changeup', 85],
];
/** Returns the pitches of an at-bat. They are generated on request because only watched games need them. */
export const pitchesOf = ({ id }: Game, { balls, strikes, fouls, outcome }: AtBat, index: number): Pitch[] => {
  const random = createRandom('pitches', id, index);
  const before = random.sample([
    ...Array.from({ length: balls }, () => Outcome.bB),
    ...Array.from({ length: strikes }, () => random.pick([Outcome.kKL, Outcome.kKS, Outcome.kF])),
  ]);
  return [...before, ...Array.from({ length: fouls }, () => Outcome.kF), outcome].map((pitchOutcome) => {
    const maxDistance = pitchOutcome === Outcome.bB ? 1.3 : 0.9;
    const y = random.between(0.7, 1) * (random.chance(0.5) ? maxDistance : -maxDistance);
    const [kind, speed] = random.pick(PITCH_KINDS);
    return {
      outcome: pitchOutcome,
      kind,
      speed: speed + random.whole(-3, 3),
      x: random.between(-maxDistance, maxDistance),
      y,
    };
  });
};
