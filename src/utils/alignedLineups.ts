import type { AlignedLineupEntry, PlayerLineupRecord } from '@/records/games';

/** Whether the entry is the detailed version of a player's lineup, which the server doesn't always send. */
export const lineupIsLineupInfo = (entry?: AlignedLineupEntry): entry is PlayerLineupRecord =>
  entry?.lineup !== undefined;

export const getAlignedLineupId = (entry: AlignedLineupEntry) =>
  lineupIsLineupInfo(entry) ? entry.lineup.LineupId : entry.lineupId;
/** Removes duplicate lineups, keeping the first of each. */
export const getUniqueLineups = <Entry extends AlignedLineupEntry>(entries: readonly Entry[] = []): Entry[] =>
  entries.filter(
    (entry, index) =>
      entries.findIndex((otherEntry) => getAlignedLineupId(otherEntry) === getAlignedLineupId(entry)) === index,
  );
