// These functions run on the UI thread while a thumb is dragged.

export interface SliderRange {
  min: number;
  max: number;
  step: number;
  /** Distance that a thumb can move, in points. */
  length: number;
}
export type Thumb = 'low' | 'high';

export const toThumbOffset = (value: number, { min, max, length }: SliderRange): number => {
  'worklet';
  return Math.min(Math.max((value - min) / (max - min), 0), 1) * length;
};

/** Converts an offset on the track to the value of the nearest step. */
export const toSliderValue = (offset: number, { min, max, step, length }: SliderRange): number => {
  'worklet';
  const value = min + Math.round(((offset / length) * (max - min)) / step) * step;
  return Math.min(Math.max(value, min), max);
};

export const getClosestThumb = (offset: number, low: number, high: number, range: SliderRange): Thumb => {
  'worklet';
  const distanceToLow = Math.abs(offset - toThumbOffset(low, range));
  const distanceToHigh = Math.abs(offset - toThumbOffset(high, range));
  return distanceToLow < distanceToHigh ? 'low' : 'high';
};
