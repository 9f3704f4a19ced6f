import { BASEBALL_SCORING_MATRIX as POINTS } from '@/constants/baseballScoring';
import { BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import { sumBy } from '../../core/numbers';
import type { Player } from '../types';
import { findAtBat, countPitches, type AtBat, type Script } from './script';

export const createEmptyStats = () => ({
  AtBats: 0,
  PlateAppearance: 0,
  Run: 0,
  Hit: 0,
  Single: 0,
  Double: 0,
  Triple: 0,
  HomeRun: 0,
  Rbi: 0,
  Walk: 0,
  IntentionalWalk: 0,
  Hbp: 0,
  BattingStrikeout: 0,
  StolenBase: 0,
  CaughtStealing: 0,
  SacrificeFly: 0,
  Pitch: 0,
  Strike: 0,
  Ball: 0,
  Strikeout: 0,
  /** Number of outs while the player was pitching. Three outs count as one inning pitched. */
  EliminatedBatters: 0,
  HitAllowed: 0,
  SingleAllowed: 0,
  DoubleAllowed: 0,
  TripleAllowed: 0,
  HomeRunAllowed: 0,
  WalkAllowed: 0,
  HbpIssued: 0,
  EarnedRun: 0,
  Win: 0,
  Loss: 0,
  Save: 0,
  Hold: 0,
});
export type PlayerGameStats = ReturnType<typeof createEmptyStats>;
type StatName = keyof PlayerGameStats;

/** Statistics that an at-bat increases by one for the hitter and for the pitcher, by outcome. */
const OUTCOME_STATS: Partial<Record<Outcome, [batting: StatName[], pitching: StatName[]]>> = {
  [Outcome.aS]: [
    ['Hit', 'Single'],
    ['HitAllowed', 'SingleAllowed'],
  ],
  [Outcome.aD]: [
    ['Hit', 'Double'],
    ['HitAllowed', 'DoubleAllowed'],
  ],
  [Outcome.aT]: [
    ['Hit', 'Triple'],
    ['HitAllowed', 'TripleAllowed'],
  ],
  [Outcome.aHR]: [
    ['Hit', 'HomeRun'],
    ['HitAllowed', 'HomeRunAllowed'],
  ],
  [Outcome.bB]: [['Walk'], ['WalkAllowed']],
  [Outcome.aHBP]: [['Hbp'], ['HbpIssued']],
  [Outcome.kKS]: [['BattingStrikeout'], ['Strikeout']],
  [Outcome.kKL]: [['BattingStrikeout'], ['Strikeout']],
};
const isFreeBase = (outcome: Outcome) => outcome === Outcome.bB || outcome === Outcome.aHBP;

const addAtBat = (getOrCreateStats: (player: Player) => PlayerGameStats, atBat: AtBat) => {
  const { hitter, pitcher, outcome, runs, stealing } = atBat;
  const [batting, pitching] = [getOrCreateStats(hitter), getOrCreateStats(pitcher)];
  const [hitterStatNames = [], pitcherStatNames = []] = OUTCOME_STATS[outcome] ?? [];
  for (const name of hitterStatNames) batting[name]++;
  for (const name of pitcherStatNames) pitching[name]++;
  const balls = atBat.balls + Number(outcome === Outcome.bB);
  pitching.Pitch += countPitches(atBat);
  pitching.Ball += balls;
  pitching.Strike += countPitches(atBat) - balls;
  const isSacrifice = outcome === Outcome.oFO && runs.length > 0;
  batting.PlateAppearance++;
  if (isSacrifice) batting.SacrificeFly++;
  else if (!isFreeBase(outcome)) batting.AtBats++;
  for (const runner of runs) getOrCreateStats(runner).Run++;
  if (outcome !== Outcome.aROE) {
    batting.Rbi += runs.length;
    pitching.EarnedRun += runs.length;
  }
  if (stealing) getOrCreateStats(stealing.runner)[stealing.isCaught ? 'CaughtStealing' : 'StolenBase']++;
  pitching.EliminatedBatters += Number(atBat.isOut) + Number(!!stealing?.isCaught);
};

/** Returns the statistics of everyone who has been in the game, after the given number of pitches. */
export const getStatsByPlayer = (script: Script, pitchCount = Infinity): Map<Player, PlayerGameStats> => {
  const statsByPlayer = new Map<Player, PlayerGameStats>();
  const getOrCreateStats = (player: Player) => {
    const stats = statsByPlayer.get(player) ?? createEmptyStats();
    statsByPlayer.set(player, stats);
    return stats;
  };
  const { place, pitches } = findAtBat(script, pitchCount);
  for (const { hitters, pitchers } of script.sides) [...hitters, ...pitchers.slice(0, 1)].forEach(getOrCreateStats);
  for (const atBat of script.atBats.slice(0, place)) addAtBat(getOrCreateStats, atBat);
  const currentAtBat = script.atBats[place];
  // An at-bat in progress only adds to the number of pitches. Strikes, balls and the outcome are added when it ends.
  if (currentAtBat && pitches) getOrCreateStats(currentAtBat.pitcher).Pitch += pitches;
  if (place === script.atBats.length) {
    const { winner, loser, save, holds } = script;
    if (winner) getOrCreateStats(winner).Win++;
    if (loser) getOrCreateStats(loser).Loss++;
    if (save) getOrCreateStats(save).Save++;
    for (const player of holds) getOrCreateStats(player).Hold++;
  }
  return statsByPlayer;
};

const sumPoints = (stats: PlayerGameStats, statNames: readonly (StatName & keyof typeof POINTS)[]) =>
  sumBy(statNames, (name) => stats[name] * POINTS[name]);

/**
 * Returns a player's scores, calculated from the statistics that the app lists. Each out counts as a third of an inning
 * pitched.
 */
export const calculateScores = (stats: PlayerGameStats) => {
  const batting = sumPoints(stats, [
    ...(['Run', 'Rbi', 'Single', 'Double', 'Triple', 'HomeRun', 'Walk'] as const),
    ...(['BattingStrikeout', 'StolenBase', 'CaughtStealing', 'Hbp'] as const),
  ]);
  const inningPoints = (stats.EliminatedBatters * POINTS.InningsPitched) / 3;
  const pitching =
    inningPoints +
    sumPoints(stats, ['Strikeout', 'HitAllowed', 'EarnedRun', 'WalkAllowed', 'Win', 'Save', 'Hold', 'HbpIssued']);
  return { batting, pitching, total: batting + pitching };
};
