import type { AlignedLineupEntry, LineupOfPlayerRecord } from '@/records/games';

/** Whether the long form of a player's lineup was sent. */
export const lineupIsLineupInfo = (entry?: AlignedLineupEntry): entry is LineupOfPlayerRecord =>
  entry?.lineup !== undefined;

export const getAlignedLineupId = (entry: AlignedLineupEntry) =>
  lineupIsLineupInfo(entry) ? entry.lineup.LineupId : entry.lineupId;
/** Each lineup once, as it came first. */
export const getLineupsOnce = <Entry extends AlignedLineupEntry>(entries: readonly Entry[] = []): Entry[] =>
  entries.filter(
    (entry, place) => entries.findIndex((other) => getAlignedLineupId(other) === getAlignedLineupId(entry)) === place,
  );
