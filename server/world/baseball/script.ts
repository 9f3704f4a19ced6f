import { BaseballHalf, BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import { BaseballPositionsShort as Position } from '@/constants/positions';
import { remembered } from '../../core/memory';
import { chanceFor, type Chance } from '../../core/random';
import { isOut } from '../availability';
import { squadOf } from '../squads';
import { findTeam } from '../teams';
import type { Game, Player } from '../types';
import { FIELD, PITCHERS } from './players';

interface Pitch {
  outcome: Outcome;
  kind: string;
  /** In miles per hour. */
  speed: number;
  /** In the strike zone, from -1 to 1 both ways; beyond it lies a ball. */
  x: number;
  y: number;
}

/** Who stands on the first, the second and the third base. */
type Bases = readonly [Player?, Player?, Player?];

export interface AtBat {
  inning: number;
  half: BaseballHalf;
  /** From 1 to 9. */
  order: number;
  hitter: Player;
  pitcher: Player;
  /** Before the last one. */
  balls: number;
  strikes: number;
  /** With two strikes, a foul changes nothing. */
  fouls: number;
  outcome: Outcome;
  /** Who came home on it. */
  runs: Player[];
  isOut: boolean;
  /** So far in the half inning. */
  outs: number;
  /** Somebody tried to steal a base just before. */
  stealing?: { runner: Player; isCaught: boolean };
  /** After it. */
  scores: readonly [home: number, away: number];
  bases: Bases;
}

/** A new pitcher, before the at-bat of that place. */
export interface Change {
  before: number;
  team: string;
  on: Player;
  off: Player;
}

export interface Side {
  team: string;
  /** In the order in which they bat. */
  hitters: Player[];
  /** Those who pitched, the starter first. */
  pitchers: Player[];
  bench: Player[];
}

export interface Script {
  sides: readonly [home: Side, away: Side];
  atBats: AtBat[];
  changes: Change[];
  winner?: Player;
  loser?: Player;
  save?: Player;
  holds: Player[];
}

export const pitchCount = ({ balls, strikes, fouls }: Pick<AtBat, 'balls' | 'strikes' | 'fouls'>) =>
  balls + strikes + fouls + 1;

const pickSide = (game: Game, team: string, chance: Chance) => {
  const squad = squadOf(findTeam(team), game.kickOff).filter((player) => !isOut(player, game.gameweek));
  const ready = squad.sort((a, b) => b.talent - a.talent);
  const take = (position: string) => {
    const place = ready.findIndex((player) => player.position === position);
    const anyHitter = ready.findIndex((player) => !PITCHERS.includes(player.position));
    return ready.splice(place < 0 ? anyHitter : place, 1);
  };
  const hitters = FIELD.flatMap(take);
  // Starting pitchers take turns.
  const starters = ready.filter(({ position }) => position === Position.SP);
  const relievers = ready.filter(({ position }) => position === Position.RP);
  const staff = [...chance.some(starters, 1), ...chance.some(relievers)];
  const bench = ready.filter((player) => !PITCHERS.includes(player.position));
  return { team, hitters, staff, bench };
};

/** How often an at-bat ends in a way, for a hitter and a pitcher alike. Whatever is left is an out in the field. */
const HITS: [outcome: Outcome, share: number][] = [
  [Outcome.aHR, 0.028],
  [Outcome.aT, 0.004],
  [Outcome.aD, 0.042],
  [Outcome.aS, 0.135],
  [Outcome.bB, 0.08],
  [Outcome.aHBP, 0.01],
  [Outcome.aROE, 0.012],
];
const STRIKEOUTS = 0.22;
const FIELDED = [Outcome.oGO, Outcome.oGO, Outcome.oFO, Outcome.oFO, Outcome.oLO, Outcome.oPO];

const outcomeOf = (chance: Chance, hitter: Player, pitcher: Player): Outcome => {
  const edge = 1 + (hitter.talent - pitcher.talent) / 180;
  let draw = chance.next();
  for (const [outcome, share] of HITS) {
    draw -= share * edge;
    if (draw < 0) return outcome;
  }
  if (draw < STRIKEOUTS * (2 - edge)) return chance.happens(0.75) ? Outcome.kKS : Outcome.kKL;
  return chance.pick(FIELDED);
};

/** What comes before the last pitch: four balls are a walk, three strikes an out. */
const countPitches = (chance: Chance, outcome: Outcome) => {
  const isStrikeout = outcome === Outcome.kKS || outcome === Outcome.kKL;
  const balls = outcome === Outcome.bB ? 3 : chance.whole(0, 3);
  const strikes = isStrikeout ? 2 : chance.whole(0, 2);
  return { balls, strikes, fouls: strikes === 2 ? chance.whole(0, 2) : 0 };
};

/** Where everyone runs to: the bases afterwards, and who comes home. */
const run = (bases: Bases, hitter: Player, outcome: Outcome): { bases: Bases; runs: Player[] } => {
  const [first, second, third] = bases;
  const home = (...players: (Player | undefined)[]) => players.filter((player) => player !== undefined);
  switch (outcome) {
    case Outcome.aHR:
      return { bases: [], runs: home(third, second, first, hitter) };
    case Outcome.aT:
      return { bases: [undefined, undefined, hitter], runs: home(third, second, first) };
    case Outcome.aD:
      return { bases: [undefined, hitter, first], runs: home(third, second) };
    case Outcome.aS:
    case Outcome.aROE:
      return { bases: [hitter, first], runs: home(third, second) };
    default: // a walk: only who is pushed moves on
      if (!first) return { bases: [hitter, second, third], runs: [] };
      if (!second) return { bases: [hitter, first, third], runs: [] };
      return { bases: [hitter, first, second], runs: home(third) };
  }
};

const INNINGS = 9;
/** After so many pitches a starter is tired; those who follow him pitch an inning. */
const TIRED = 88;
/** A lead that is worth saving. */
const CLOSE = 3;

type Squad = ReturnType<typeof pickSide>;

const play = (sides: readonly [Squad, Squad], chance: Chance): Script => {
  const atBats: AtBat[] = [];
  const changes: Change[] = [];
  const scores: [number, number] = [0, 0];
  const next: [number, number] = [0, 0];
  /** Who pitched for each side, how often the last of them threw, and the lead that he found. */
  const moundOf = ({ staff: [starter] }: Squad) => ({ used: [starter as Player], pitches: 0, lead: 0 });
  const mounds = [moundOf(sides[0]), moundOf(sides[1])] as const;
  let decision: { winner?: Player; loser?: Player } = {};
  const holds: Player[] = [];

  const pitcherOf = (side: 0 | 1) => mounds[side].used.at(-1) as Player;
  const leadOf = (side: 0 | 1) => scores[side] - scores[side === 0 ? 1 : 0];

  const change = (side: 0 | 1) => {
    const { staff, team } = sides[side];
    const mound = mounds[side];
    const [off, on] = [pitcherOf(side), staff[mound.used.length]];
    if (!on) return;
    const wasClose = mound.lead > 0 && mound.lead <= CLOSE;
    if (mound.used.length > 1 && wasClose && leadOf(side) > 0) holds.push(off);
    changes.push({ before: atBats.length, team, on, off });
    mound.used.push(on);
    [mound.pitches, mound.lead] = [0, leadOf(side)];
  };

  const half = (inning: number, batting: 0 | 1) => {
    const fielding = batting === 0 ? 1 : 0;
    const mound = mounds[fielding];
    if (inning > 1 && (mound.used.length > 1 || mound.pitches > TIRED)) change(fielding);
    // Extra innings begin with somebody on the second base.
    const { hitters } = sides[batting];
    let bases: Bases = inning > INNINGS ? [undefined, hitters[(next[batting] + 8) % 9]] : [];
    let outs = 0;
    while (outs < 3) {
      const order = next[batting] % 9;
      const [hitter, pitcher] = [hitters[order] as Player, pitcherOf(fielding)];
      let stealing: AtBat['stealing'];
      const [first, second, third] = bases;
      if (first && !second && chance.happens(0.07)) {
        stealing = { runner: first, isCaught: outs < 2 && chance.happens(0.25) }; // an inning ends at the plate
        bases = stealing.isCaught ? [undefined, undefined, third] : [undefined, first, third];
        if (stealing.isCaught) outs++;
      }
      const outcome = outcomeOf(chance, hitter, pitcher);
      const counts = countPitches(chance, outcome);
      const isOnBase = HITS.some(([one]) => one === outcome);
      const sacrifice = outcome === Outcome.oFO && outs < 2 ? bases[2] : undefined;
      if (!isOnBase) outs++;
      const moved = isOnBase ? run(bases, hitter, outcome) : { bases, runs: [] };
      if (sacrifice) [moved.bases, moved.runs] = [[bases[0], bases[1]], [sacrifice]];
      bases = moved.bases;
      const before = leadOf(batting);
      scores[batting] += moved.runs.length;
      if (before <= 0 && leadOf(batting) > 0) decision = { winner: pitcherOf(batting), loser: pitcher };
      mound.pitches += pitchCount(counts);
      next[batting] = order + 1;
      const side = batting === 1 ? BaseballHalf.T : BaseballHalf.B;
      atBats.push({
        inning,
        half: side,
        order: order + 1,
        hitter,
        pitcher,
        ...counts,
        outcome,
        runs: moved.runs,
        isOut: !isOnBase,
        outs,
        stealing,
        scores: [...scores],
        bases,
      });
      // The home side needs no more.
      if (batting === 0 && inning >= INNINGS && leadOf(0) > 0) return;
    }
  };

  for (let inning = 1; inning <= INNINGS || scores[0] === scores[1]; inning++) {
    half(inning, 1);
    if (inning < INNINGS || scores[0] <= scores[1]) half(inning, 0);
  }
  const won = scores[0] > scores[1] ? 0 : 1;
  const last = mounds[won];
  const finisher = pitcherOf(won);
  const isSaved = finisher !== decision.winner && last.used.length > 1 && last.lead > 0 && last.lead <= CLOSE;
  const sideOf = (side: 0 | 1): Side => {
    const { team, hitters, bench } = sides[side];
    return { team, hitters, bench, pitchers: mounds[side].used };
  };
  return {
    sides: [sideOf(0), sideOf(1)],
    atBats,
    changes,
    ...decision,
    save: isSaved ? finisher : undefined,
    holds: holds.filter((player) => player !== decision.winner && player !== decision.loser),
  };
};

/** All that happens in a game. */
export const writeScript = (game: Game): Script => {
  const chance = chanceFor('script', game.id);
  return play([pickSide(game, game.home, chance), pickSide(game, game.away, chance)], chance);
};
/** The scripts of the games that are watched. Of all others, only the outcome is kept. */
export const scriptOf = remembered(30, writeScript, ({ id }: Game) => id);

/** After how many pitches each at-bat ends. */
const endsOf = remembered(30, ({ atBats }: Script) => {
  let sum = 0;
  return atBats.map((atBat) => (sum += pitchCount(atBat)));
});
export const pitchesIn = (script: Script) => endsOf(script).at(-1) ?? 0;

/** How many come before an inning. */
export const pitchesBefore = (script: Script, inning: number) =>
  endsOf(script)[script.atBats.findLastIndex((atBat) => atBat.inning < inning)] ?? 0;

/** The at-bat that is on after so many pitches, and how many of its own have come. */
export const atBatAt = (script: Script, moment: number) => {
  if (moment === Infinity) return { place: script.atBats.length, pitches: 0 };
  const ends = endsOf(script);
  const place = ends.findIndex((end) => moment < end);
  const current = place < 0 ? ends.length : place;
  return { place: current, pitches: moment - (ends[current - 1] ?? 0) };
};

const KINDS: [name: string, speed: number][] = [
  ['Fastball', 95],
  ['Fastball', 95],
  ['Slider', 86],
  ['Curveball', 79],
  ['Changeup', 85],
];
/** The pitches of an at-bat. Nobody sees those of a game that isn't watched. */
export const pitchesOf = ({ id }: Game, { balls, strikes, fouls, outcome }: AtBat, place: number): Pitch[] => {
  const chance = chanceFor('pitches', id, place);
  const before = chance.some([
    ...Array.from({ length: balls }, () => Outcome.bB),
    ...Array.from({ length: strikes }, () => chance.pick([Outcome.kKL, Outcome.kKS, Outcome.kF])),
  ]);
  return [...before, ...Array.from({ length: fouls }, () => Outcome.kF), outcome].map((one) => {
    const reach = one === Outcome.bB ? 1.3 : 0.9;
    const y = chance.between(0.7, 1) * (chance.happens(0.5) ? reach : -reach);
    const [kind, speed] = chance.pick(KINDS);
    return { outcome: one, kind, speed: speed + chance.whole(-3, 3), x: chance.between(-reach, reach), y };
  });
};
