import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats as Stat } from '@/constants/gameStatistics';
import { GameEventTypes } from '@/constants/liveEvents';
import { FootballPositions } from '@/constants/positions';
import { chanceFor } from '../../core/random';
import type { Game, Player } from '../types';
import { GAME_LENGTH, scriptOf, type GameEvent, type Script, isGoal } from './script';

const { floor, max, min, round } = Math; // see `random.ts`

/** Actions that decide a game, for better or worse. With the app's other statistics they make a score sheet. */
const DECISIVE = {
  Goals: 1,
  AdjustedGoalAssist: 1,
  AssistPenaltyWon: 1,
  ClearanceOffLine: 1,
  LastManTackle: 1,
  PenaltySave: 1,
  RedCard: -1,
  OwnGoals: -1,
  PenaltyConceded: -1,
  ErrorLeadToGoal: -1,
};
export type CountName = Stat | keyof typeof DECISIVE;
const NAMES = [...Object.values(Stat), ...Object.keys(DECISIVE)] as CountName[];
export const COUNT_NAMES = NAMES.length;
/** The place of each count in a sheet. Averages take tens of thousands of sheets: lists of numbers make them fast. */
const AT = Object.fromEntries(NAMES.map((name, place) => [name, place])) as Record<CountName, number>;

export interface Sheet {
  /** He was among the eleven or on the bench. */
  onSheet: boolean;
  started: boolean;
  /** He is or was on the field. */
  played: boolean;
  subbedOn: boolean;
  /** The minute. */
  subbedOnAt?: number;
  subbedOff: boolean;
  minutes: number;
  counts: Uint8Array;
}
export const countOf = ({ counts }: Sheet, name: CountName) => counts[AT[name]] ?? 0;
export const countsOf = ({ counts }: Sheet) =>
  Object.fromEntries(NAMES.map((name, place) => [name, counts[place] ?? 0])) as Record<CountName, number>;

/**
 * How often a goalkeeper, a defender, a midfielder and a forward do something in a whole game. What is missing here
 * follows from the game's events or from other counts. Good players do more of what counts, and less of what costs.
 */
const RATES: Partial<Record<CountName, readonly [number, number, number, number]>> = {
  [Stat.Fouls]: [0.05, 0.9, 1.1, 1],
  [Stat.WasFouled]: [0.1, 0.7, 1.3, 1.4],
  [Stat.ErrorLeadToShot]: [0.05, 0.05, 0.03, 0.02],
  [Stat.Saves]: [2.8, 0, 0, 0],
  [Stat.SavedIbox]: [1.6, 0, 0, 0],
  [Stat.GoodHighClaim]: [0.8, 0, 0, 0],
  [Stat.Punches]: [0.4, 0, 0, 0],
  [Stat.DiveSave]: [0.9, 0, 0, 0],
  [Stat.DiveCatch]: [0.2, 0, 0, 0],
  [Stat.CrossNotClaimed]: [0.15, 0, 0, 0],
  [Stat.GkSmother]: [0.1, 0, 0, 0],
  [Stat.AccurateKeeperSweeper]: [0.7, 0, 0, 0],
  [Stat.PossLostCtrl]: [5, 10, 12, 12],
  [Stat.PossWon]: [3, 5, 5, 2],
  [Stat.DuelLost]: [0.1, 2.6, 4.3, 6],
  [Stat.DuelWon]: [0.3, 4.4, 4.8, 4.8],
  [Stat.InterceptionWon]: [0, 1.3, 1, 0.3],
  [Stat.AccuratePass]: [24, 48, 42, 20],
  [Stat.SuccessfulFinalThirdPasses]: [1, 6, 11, 8],
  [Stat.AccurateLongBalls]: [5, 3, 2.5, 0.5],
  [Stat.LongPassToOpposite]: [4, 3, 2, 0.3],
  [Stat.MissedPass]: [7, 7, 7, 6],
  [Stat.AdjustedOnTargetScoringAtt]: [0, 0.15, 0.4, 1],
  [Stat.WonContest]: [0, 0.4, 1, 1.4],
  [Stat.BigChanceCreated]: [0, 0.1, 0.35, 0.3],
  [Stat.AdjustedTotalAttAssist]: [0.02, 0.5, 1.4, 1.1],
  [Stat.PenAreaEntries]: [0, 1, 2.5, 2.6],
  [Stat.BigChanceMissed]: [0, 0.04, 0.1, 0.35],
  [Stat.EffectiveClearance]: [0.6, 3, 1, 0.4],
  [Stat.WonTackle]: [0.03, 1.2, 1.2, 0.4],
  [Stat.BlockedCross]: [0, 0.5, 0.2, 0.05],
  [Stat.OutfielderBlock]: [0, 0.7, 0.3, 0.1],
  ClearanceOffLine: [0, 0.03, 0.01, 0],
  LastManTackle: [0, 0.03, 0.01, 0],
};
const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
const POSITIONS = [Goalkeeper, Defender, Midfielder, Forward];
const WEIGHTS = new Map<string, number[]>(
  POSITIONS.map((position) => [
    position,
    NAMES.map((name) => FOOTBALL_SCORING_MATRIX_2022[position][name as Stat] ?? 0),
  ]),
);
const isCostly = (place: number) => [...WEIGHTS.values()].some((weights) => (weights[place] ?? 0) < 0);
const ACTIONS = new Map<string, { place: number; rate: number; costly: boolean }[]>(
  POSITIONS.map((position, i) => {
    const actions = NAMES.map((name, place) => ({ place, rate: RATES[name]?.[i] ?? 0, costly: isCostly(place) }));
    return [position, actions.filter(({ rate }) => rate > 0)];
  }),
);

const add = (counts: Uint8Array, name: CountName) => {
  counts[AT[name]] = (counts[AT[name]] ?? 0) + 1;
};

/** What a game's event means for one player. */
const countEvent = (counts: Uint8Array, { kind, by, other, against }: GameEvent, player: Player) => {
  if (against === player) add(counts, 'PenaltyConceded');
  if (other === player && kind === GameEventTypes.G) add(counts, 'AdjustedGoalAssist');
  if (other === player && kind === GameEventTypes.PG) add(counts, 'AssistPenaltyWon');
  if (other === player && kind === 'missed penalty') add(counts, 'PenaltySave');
  if (by !== player) return;
  if (kind === GameEventTypes.OG) add(counts, 'OwnGoals');
  if (kind === 'missed penalty') add(counts, Stat.PenaltyKickMissed);
  if (kind === GameEventTypes.YC) add(counts, Stat.YellowCard);
  if (kind === GameEventTypes.RC || kind === GameEventTypes.Y2C) add(counts, 'RedCard');
  if (kind === GameEventTypes.G || kind === GameEventTypes.PG) {
    add(counts, 'Goals');
    add(counts, Stat.AdjustedOnTargetScoringAtt);
  }
};

/** What a player has done in a game up to a minute. */
export const sheetOf = (game: Game, player: Player, minute: number): Sheet =>
  sheetIn(scriptOf(game), game, player, minute);

/** Whoever looks at a sheet only once can lend it a list for its counts. */
export const sheetIn = (
  { home, away, events }: Script,
  game: Game,
  player: Player,
  minute: number,
  counts = new Uint8Array(COUNT_NAMES),
): Sheet => {
  const side = [home, away].find(({ stays, bench }) => stays.has(player) || bench.includes(player));
  const stay = side?.stays.get(player);
  const sheet = {
    onSheet: !!side,
    started: stay?.from === 0,
    played: false,
    subbedOn: false,
    subbedOff: false,
    minutes: 0,
  };
  if (!side || !stay || minute < stay.from) return { ...sheet, counts };

  const length = stay.to - stay.from;
  const minutes = min(minute - stay.from, length);
  const chance = chanceFor('sheet', game.id, player.id);
  const skill = 0.6 + player.talent / 160;
  for (const { place, rate, costly } of ACTIONS.get(player.position) ?? []) {
    const usual = (rate * (costly ? 2 - skill : skill) * length) / GAME_LENGTH;
    const total = floor(usual * chance.between(0.45, 1.55) + chance.next());
    // Counts grow at times of their own, and are whole by the end.
    counts[place] = floor((total * minutes) / length + ((place * 0.37) % 1));
  }
  let subbedOff = false;
  for (const event of events) {
    if (event.minute > minute) break;
    countEvent(counts, event, player);
    if (isGoal(event) && event.team !== side.team.id && event.minute > stay.from && event.minute <= stay.to)
      add(counts, Stat.GoalsConceded);
    if (event.kind === 'substitution' && event.other === player) subbedOff = true;
  }
  const count = (name: CountName) => counts[AT[name]] ?? 0;
  counts[AT.SavedIbox] = min(count('SavedIbox'), count('Saves'));
  counts[AT.CleanSheet] = minutes >= 60 && !count('GoalsConceded') ? 1 : 0;
  const tens = [count('DuelWon'), count('PossWon'), count('SuccessfulFinalThirdPasses'), count('EffectiveClearance')];
  const doubles = tens.filter((value) => value >= 10).length;
  counts[AT.DoubleDouble] = doubles === 2 ? 1 : 0;
  counts[AT.TripleDouble] = doubles > 2 ? 1 : 0;
  return {
    ...sheet,
    played: true,
    subbedOn: stay.from > 0,
    subbedOnAt: stay.from || undefined,
    subbedOff,
    minutes,
    counts,
  };
};

export interface Score {
  total: number;
  decisive: number;
  allAround: number;
}

const rounded = (value: number) => round(value * 100) / 100;
const between = (value: number, from: number, to: number) => min(max(value, from), to);

/** Where each one begins who takes part, and what a decisive action adds or costs. */
export const STARTER = 30;
export const SUBSTITUTE = 20;
const STEP = 15;
const SIGNS = Object.entries(DECISIVE).map(([name, sign]) => ({ place: AT[name as CountName], sign }));

/** What a sheet is worth for a position: also for one that is not the player's own. */
export const scoreOf = ({ counts, started, played }: Sheet, position: string): Score => {
  if (!played) return { total: 0, decisive: 0, allAround: 0 };
  let actions = position === Goalkeeper ? (counts[AT.CleanSheet] ?? 0) : 0;
  for (const { place, sign } of SIGNS) actions += sign * (counts[place] ?? 0);
  const decisive = between((started ? STARTER : SUBSTITUTE) + STEP * actions, 0, 100);
  const weights = WEIGHTS.get(position) ?? [];
  let sum = 0;
  for (let place = 0; place < weights.length; place++) sum += (counts[place] ?? 0) * (weights[place] ?? 0);
  const allAround = rounded(sum);
  return { total: rounded(between(decisive + allAround, 0, 100)), decisive, allAround };
};
