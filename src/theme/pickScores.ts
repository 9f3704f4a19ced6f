import { PickScoreGroups } from '@/constants/games';
import type { ColorToken } from './themeColors';

/** A grade in text; null or absent where there is none. */
export type PickScoreGroup = string | null | undefined;

/** What colour a grade has, and how far it fills the gauge, in per cent. */
const GRADES = {
  [PickScoreGroups.AAA]: ['Excellent', 100],
  [PickScoreGroups.AA]: ['VeryGood', 88],
  [PickScoreGroups.A]: ['Good', 75],
  [PickScoreGroups.B]: ['AverageGood', 62],
  [PickScoreGroups.C]: ['AverageBad', 50],
  [PickScoreGroups.D]: ['Bad', 40],
  [PickScoreGroups.E]: ['VeryBad', 30],
  [PickScoreGroups.F]: ['Terrible', 20],
} as const;

const gradeOf = (group: PickScoreGroup) => (group && group in GRADES ? GRADES[group as keyof typeof GRADES] : null);

export const getPickScoreColorRef = (group: PickScoreGroup): ColorToken => {
  const grade = gradeOf(group);
  return grade ? `qualityScale${grade[0]}QualityContainerBrightFixed` : 'surfaceContainerHighest';
};
export const getPickScoreTextColorRef = (group: PickScoreGroup): ColorToken => {
  const grade = gradeOf(group);
  return grade ? `qualityScale${grade[0]}OnSurfaceContainer` : 'onSurfaceVariant';
};

/** How much of a circle stays undrawn, so that a grade fills its share of the half. */
export const getPickScoreStrokeDashOffset = (group: PickScoreGroup, circumference: number, halfCircumference: number) =>
  circumference - (halfCircumference * (gradeOf(group)?.[1] ?? 0)) / 100;
