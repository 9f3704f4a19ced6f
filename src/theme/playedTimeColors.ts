import { BASKETBALL_AVERAGE_PLAYED_TIME_SCALE, TIME_PLAYED_DIFF_SCALE } from '@/constants/scoreScales';
import type { ColorToken } from './themeColors';

type Minutes = number | null | undefined;

/** Minutes that are not known count as few. */
const getLength = (minutes: Minutes) => {
  const { short, medium } = BASKETBALL_AVERAGE_PLAYED_TIME_SCALE;
  if (minutes == null || minutes <= short) return 'Short';
  return minutes <= medium ? 'Medium' : 'Long';
};

export const getRealTimePlayedColorRef = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}TimeContainerFixed`;
export const getRealTimePlayedTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}OnTimeContainerFixed`;
export const getRealTimePlayedTextColorRefOnSurface = (minutes: Minutes): ColorToken =>
  `time${getLength(minutes)}OnSurface`;

// An average of 0 minutes says nothing.
export const getPlayedTimeAverageColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedColorRef(minutes) : 'transparentInverseSurfaceLow';
export const getPlayedTimeAverageTextColorRef = (minutes: Minutes): ColorToken =>
  minutes ? getRealTimePlayedTextColorRefOnSurface(minutes) : 'onSurfaceVariant';

/** How much longer or shorter than usual a player is expected to play. */
const getDifferenceLength = (minutes: Minutes) => {
  if (minutes == null || minutes < TIME_PLAYED_DIFF_SCALE.good) return 'Short';
  return minutes < TIME_PLAYED_DIFF_SCALE.best ? 'Medium' : 'Long';
};
export const getTimeDifferenceColorRef = (minutes: Minutes): ColorToken =>
  `time${getDifferenceLength(minutes)}TimeContainerFixed`;
export const getTimeDifferenceTextColorRef = (minutes: Minutes): ColorToken =>
  `time${getDifferenceLength(minutes)}OnTimeContainerFixed`;
