import type { AlignedLineupEntry, LineupOfPlayerRecord } from '@/records/games';

/** Whether the long form of a player's lineup was sent. */
export const lineupIsLineupInfo = (entry?: AlignedLineupEntry): entry is LineupOfPlayerRecord =>
  entry?.lineup !== undefined;
