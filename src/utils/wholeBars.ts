import type { ScoringTimelineBarRecord } from '@/records/games';
import { withoutAbsent } from './withoutAbsent';

const ZEROS = { startMin: 0, score: 0 };

/** Those of an answer, which may leave out what is 0. */
export const wholeBars = (bars: readonly ScoringTimelineBarRecord[]): ScoringTimelineBarRecord[] =>
  bars.map((bar) => ({ ...ZEROS, ...withoutAbsent(bar) }));
