import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import { FootballInGameStats as Stat } from '@/constants/gameStatistics';
import { GameEventTypes } from '@/constants/liveEvents';
import { FootballPositions } from '@/constants/positions';
import { createRandom } from '../../core/random';
import type { Game, Player } from '../types';
import { GAME_MINUTES, isGoal, scriptOf, type GameEvent, type Script } from './script';

const { floor, max, min, round } = Math; // accessing globals is slow in Jest

/**
 * Decisive actions, with 1 for those that raise the score and -1 for those that lower it. They are counted in addition
 * to the app's statistics.
 */
const DECISIVE_ACTIONS = {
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
export type StatName = Stat | keyof typeof DECISIVE_ACTIONS;
const STAT_NAMES = [...Object.values(Stat), ...Object.keys(DECISIVE_ACTIONS)] as StatName[];
export const STAT_NAME_COUNT = STAT_NAMES.length;
/**
 * Index of each statistic in `counts`. The counts are stored in arrays for speed, because averages are calculated from
 * tens of thousands of them.
 */
const STAT_INDICES = Object.fromEntries(STAT_NAMES.map((name, index) => [name, index])) as Record<StatName, number>;

export interface PlayerGameStats {
  /** Whether the player is in the starting eleven or on the bench. */
  onSheet: boolean;
  started: boolean;
  /** Whether the player is or was on the field. */
  played: boolean;
  subbedOn: boolean;
  /** Minute in which the player came on. */
  subbedOnAt?: number;
  subbedOff: boolean;
  minutes: number;
  counts: Uint8Array;
}
export const getStatCount = ({ counts }: PlayerGameStats, name: StatName) => counts[STAT_INDICES[name]] ?? 0;
export const getStatCounts = ({ counts }: PlayerGameStats) =>
  Object.fromEntries(STAT_NAMES.map((name, index) => [name, counts[index] ?? 0])) as Record<StatName, number>;

/**
 * Average counts per full game for goalkeepers, defenders, midfielders and forwards. Better players have higher counts
 * of what earns points, and lower counts of what costs points. Statistics that are missing here are derived from the
 * game's events or from other counts, or are always 0.
 */
const AVERAGE_STAT_COUNTS: Partial<Record<StatName, readonly [number, number, number, number]>> = {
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
const STAT_WEIGHTS_BY_POSITION = new Map<string, number[]>(
  POSITIONS.map((position) => [
    position,
    STAT_NAMES.map((name) => FOOTBALL_SCORING_MATRIX_2022[position][name as Stat] ?? 0),
  ]),
);
const canCostPoints = (index: number) =>
  [...STAT_WEIGHTS_BY_POSITION.values()].some((weights) => (weights[index] ?? 0) < 0);
const RANDOM_STATS_BY_POSITION = new Map<string, { place: number; rate: number; costly: boolean }[]>(
  POSITIONS.map((position, i) => {
    const actions = STAT_NAMES.map((name, index) => ({
      place: index,
      rate: AVERAGE_STAT_COUNTS[name]?.[i] ?? 0,
      costly: canCostPoints(index),
    }));
    return [position, actions.filter(({ rate }) => rate > 0)];
  }),
);

const incrementStat = (counts: Uint8Array, name: StatName) => {
  counts[STAT_INDICES[name]] = (counts[STAT_INDICES[name]] ?? 0) + 1;
};

/** Adds an event to a player's counts if the player was involved in it. */
const countEvent = (counts: Uint8Array, { kind, by, other, against }: GameEvent, player: Player) => {
  if (against === player) incrementStat(counts, 'PenaltyConceded');
  if (other === player && kind === GameEventTypes.G) incrementStat(counts, 'AdjustedGoalAssist');
  if (other === player && kind === GameEventTypes.PG) incrementStat(counts, 'AssistPenaltyWon');
  if (other === player && kind === 'missed penalty') incrementStat(counts, 'PenaltySave');
  if (by !== player) return;
  if (kind === GameEventTypes.OG) incrementStat(counts, 'OwnGoals');
  if (kind === 'missed penalty') incrementStat(counts, Stat.PenaltyKickMissed);
  if (kind === GameEventTypes.YC) incrementStat(counts, Stat.YellowCard);
  if (kind === GameEventTypes.RC || kind === GameEventTypes.Y2C) incrementStat(counts, 'RedCard');
  if (kind === GameEventTypes.G || kind === GameEventTypes.PG) {
    incrementStat(counts, 'Goals');
    incrementStat(counts, Stat.AdjustedOnTargetScoringAtt);
  }
};

/** Returns a player's statistics in a game up to the given minute. */
export const getPlayerGameStats = (game: Game, player: Player, minute: number): PlayerGameStats =>
  calculatePlayerGameStats(scriptOf(game), game, player, minute);

/**
 * Returns a player's statistics in a simulated game up to the given minute. Callers that don't keep the result can
 * reuse an array of zeros for `counts`, which is faster than creating one for each player.
 */
export const calculatePlayerGameStats = (
  { home, away, events }: Script,
  game: Game,
  player: Player,
  minute: number,
  counts = new Uint8Array(STAT_NAME_COUNT),
): PlayerGameStats => {
  const side = [home, away].find(({ timesOnField, bench }) => timesOnField.has(player) || bench.includes(player));
  const timeOnField = side?.timesOnField.get(player);
  const initialStats = {
    onSheet: !!side,
    started: timeOnField?.from === 0,
    played: false,
    subbedOn: false,
    subbedOff: false,
    minutes: 0,
  };
  if (!side || !timeOnField || minute < timeOnField.from) return { ...initialStats, counts };

  const finalMinutes = timeOnField.to - timeOnField.from;
  const minutes = min(minute - timeOnField.from, finalMinutes);
  const random = createRandom('sheet', game.id, player.id);
  const skill = 0.6 + player.talent / 160;
  for (const { place, rate, costly } of RANDOM_STATS_BY_POSITION.get(player.position) ?? []) {
    const expectedCount = (rate * (costly ? 2 - skill : skill) * finalMinutes) / GAME_MINUTES;
    const total = floor(expectedCount * random.between(0.45, 1.55) + random.next());
    // The offset makes the counts increase in different minutes. It doesn't change their final totals.
    counts[place] = floor((total * minutes) / finalMinutes + ((place * 0.37) % 1));
  }
  let subbedOff = false;
  for (const event of events) {
    if (event.minute > minute) break;
    countEvent(counts, event, player);
    if (
      isGoal(event) &&
      event.team !== side.team.id &&
      event.minute > timeOnField.from &&
      event.minute <= timeOnField.to
    )
      incrementStat(counts, Stat.GoalsConceded);
    if (event.kind === 'substitution' && event.other === player) subbedOff = true;
  }
  const count = (name: StatName) => counts[STAT_INDICES[name]] ?? 0;
  counts[STAT_INDICES.SavedIbox] = min(count('SavedIbox'), count('Saves'));
  counts[STAT_INDICES.CleanSheet] = minutes >= 60 && !count('GoalsConceded') ? 1 : 0;
  const categories = [
    count('DuelWon'),
    count('PossWon'),
    count('SuccessfulFinalThirdPasses'),
    count('EffectiveClearance'),
  ];
  const doubleDigitCount = categories.filter((value) => value >= 10).length;
  counts[STAT_INDICES.DoubleDouble] = doubleDigitCount === 2 ? 1 : 0;
  counts[STAT_INDICES.TripleDouble] = doubleDigitCount > 2 ? 1 : 0;
  return {
    ...initialStats,
    played: true,
    subbedOn: timeOnField.from > 0,
    subbedOnAt: timeOnField.from || undefined,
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

const roundToHundredth = (value: number) => round(value * 100) / 100;
const clamp = (value: number, from: number, to: number) => min(max(value, from), to);

/**
 * Decisive score with which starters and substitutes begin, and the points that each decisive action adds or subtracts.
 */
export const STARTER_BASE_SCORE = 30;
export const SUBSTITUTE_BASE_SCORE = 20;
const DECISIVE_ACTION_POINTS = 15;
const DECISIVE_ACTION_SIGNS = Object.entries(DECISIVE_ACTIONS).map(([name, sign]) => ({
  place: STAT_INDICES[name as StatName],
  sign,
}));

/**
 * Returns the score that a player's statistics earn in the given position, which doesn't have to be the player's own.
 */
export const calculateScore = ({ counts, started, played }: PlayerGameStats, position: string): Score => {
  if (!played) return { total: 0, decisive: 0, allAround: 0 };
  let actions = position === Goalkeeper ? (counts[STAT_INDICES.CleanSheet] ?? 0) : 0;
  for (const { place, sign } of DECISIVE_ACTION_SIGNS) actions += sign * (counts[place] ?? 0);
  const decisive = clamp(
    (started ? STARTER_BASE_SCORE : SUBSTITUTE_BASE_SCORE) + DECISIVE_ACTION_POINTS * actions,
    0,
    100,
  );
  const weights = STAT_WEIGHTS_BY_POSITION.get(position) ?? [];
  let weightedSum = 0;
  for (let index = 0; index < weights.length; index++) weightedSum += (counts[index] ?? 0) * (weights[index] ?? 0);
  const allAround = roundToHundredth(weightedSum);
  return { total: roundToHundredth(clamp(decisive + allAround, 0, 100)), decisive, allAround };
};
