// All of this runs on the animation thread, while a finger moves.

export interface SliderRange {
  min: number;
  max: number;
  step: number;
  /** How far a thumb can move. */
  length: number;
}
export type Thumb = 'low' | 'high';

export const offsetOf = (value: number, { min, max, length }: SliderRange): number => {
  'worklet';
  return Math.min(Math.max((value - min) / (max - min), 0), 1) * length;
};

/** The nearest step to an offset. */
export const valueAt = (offset: number, { min, max, step, length }: SliderRange): number => {
  'worklet';
  const value = min + Math.round(((offset / length) * (max - min)) / step) * step;
  return Math.min(Math.max(value, min), max);
};

/** The thumb that a touch moves: the nearer one. */
export const thumbFor = (offset: number, low: number, high: number, range: SliderRange): Thumb => {
  'worklet';
  const toLow = Math.abs(offset - offsetOf(low, range));
  const toHigh = Math.abs(offset - offsetOf(high, range));
  return toLow < toHigh ? 'low' : 'high';
};
