import type { ScoringTimelineBarRecord } from '@/records/games';
import { omitUndefined } from './omitUndefined';

const DEFAULT_BAR_VALUES = { startMin: 0, score: 0 };

/** Adds the values that the server leaves out if they are 0. */
export const addMissingBarValues = (bars: readonly ScoringTimelineBarRecord[]): ScoringTimelineBarRecord[] =>
  bars.map((bar) => ({ ...DEFAULT_BAR_VALUES, ...omitUndefined(bar) }));
