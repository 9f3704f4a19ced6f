import { BASEBALL_SCORING_MATRIX as POINTS } from '@/constants/baseballScoring';
import { BaseballPitchOutcome as Outcome } from '@/constants/liveEvents';
import { sumOf } from '../../core/numbers';
import type { Player } from '../types';
import { atBatAt, pitchCount, type AtBat, type Script } from './script';

export const emptySheet = () => ({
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
  /** Outs; three are an inning. */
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
/** What a player has done in a game. */
export type Sheet = ReturnType<typeof emptySheet>;
type Count = keyof Sheet;

/** What an outcome counts for the hitter and for the pitcher. */
const COUNTS: Partial<Record<Outcome, [batting: Count[], pitching: Count[]]>> = {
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
const isFree = (outcome: Outcome) => outcome === Outcome.bB || outcome === Outcome.aHBP;

const countAtBat = (sheetOf: (player: Player) => Sheet, atBat: AtBat) => {
  const { hitter, pitcher, outcome, runs, stealing } = atBat;
  const [batting, pitching] = [sheetOf(hitter), sheetOf(pitcher)];
  const [own = [], allowed = []] = COUNTS[outcome] ?? [];
  for (const name of own) batting[name]++;
  for (const name of allowed) pitching[name]++;
  const balls = atBat.balls + Number(outcome === Outcome.bB);
  pitching.Pitch += pitchCount(atBat);
  pitching.Ball += balls;
  pitching.Strike += pitchCount(atBat) - balls;
  const isSacrifice = outcome === Outcome.oFO && runs.length > 0;
  batting.PlateAppearance++;
  if (isSacrifice) batting.SacrificeFly++;
  else if (!isFree(outcome)) batting.AtBats++;
  for (const runner of runs) sheetOf(runner).Run++;
  if (outcome !== Outcome.aROE) {
    batting.Rbi += runs.length;
    pitching.EarnedRun += runs.length;
  }
  if (stealing) sheetOf(stealing.runner)[stealing.isCaught ? 'CaughtStealing' : 'StolenBase']++;
  pitching.EliminatedBatters += Number(atBat.isOut) + Number(!!stealing?.isCaught);
};

/** Of everyone who has played, after so many pitches. */
export const sheetsIn = (script: Script, moment = Infinity): Map<Player, Sheet> => {
  const sheets = new Map<Player, Sheet>();
  const sheetOf = (player: Player) => {
    const known = sheets.get(player) ?? emptySheet();
    sheets.set(player, known);
    return known;
  };
  const { place, pitches } = atBatAt(script, moment);
  for (const { hitters, pitchers } of script.sides) [...hitters, ...pitchers.slice(0, 1)].forEach(sheetOf);
  for (const atBat of script.atBats.slice(0, place)) countAtBat(sheetOf, atBat);
  const current = script.atBats[place];
  if (current && pitches) sheetOf(current.pitcher).Pitch += pitches; // strikes and balls count when he is out or on base
  if (place === script.atBats.length) {
    const { winner, loser, save, holds } = script;
    if (winner) sheetOf(winner).Win++;
    if (loser) sheetOf(loser).Loss++;
    if (save) sheetOf(save).Save++;
    for (const player of holds) sheetOf(player).Hold++;
  }
  return sheets;
};

const pointsFor = (sheet: Sheet, names: readonly (Count & keyof typeof POINTS)[]) =>
  sumOf(names, (name) => sheet[name] * POINTS[name]);

/** The sheets on the screens list the same counts. An out is worth a third of an inning. */
export const scoresOf = (sheet: Sheet) => {
  const batting = pointsFor(sheet, [
    ...(['Run', 'Rbi', 'Single', 'Double', 'Triple', 'HomeRun', 'Walk'] as const),
    ...(['BattingStrikeout', 'StolenBase', 'CaughtStealing', 'Hbp'] as const),
  ]);
  const outs = (sheet.EliminatedBatters * POINTS.InningsPitched) / 3;
  const pitching =
    outs +
    pointsFor(sheet, ['Strikeout', 'HitAllowed', 'EarnedRun', 'WalkAllowed', 'Win', 'Save', 'Hold', 'HbpIssued']);
  return { batting, pitching, total: batting + pitching };
};
