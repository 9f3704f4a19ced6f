import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { foldAccents } from '@/utils/foldAccents';

// What the lists of candidates have in common in all sports

interface Named {
  player: { MatchName?: string; DisplayName?: string };
}

/** Everything after the first name; of a player with one name, that. */
export const getPlayerLastName = ({ MatchName, DisplayName }: Named['player']) => {
  const name = MatchName || DisplayName || '';
  return name.slice(name.indexOf(' ') + 1).trim();
};

/** Accents and capitals make no difference. */
export const findByName = <Candidate extends Named>(candidates: readonly Candidate[], search: string) => {
  const wanted = foldAccents(search);
  return candidates.filter(({ player }) => !wanted || foldAccents(player.MatchName ?? '').includes(wanted));
};

/** The first lineup of a draft that holds a card, by the card's id. */
export const lineupsByCard = <Lineup extends AnyLineupRecord>(lineups: readonly Lineup[]) => {
  const found = new Map<string, Lineup>();
  for (const lineup of lineups)
    for (const entry of lineup.cards)
      if (entry && !found.has(entry.card.TokenId)) found.set(entry.card.TokenId, lineup);
  return found;
};

type Key = string | number;
const compare = (a: Key, b: Key) => {
  if (typeof a === 'string' || typeof b === 'string') return String(a).localeCompare(String(b));
  return a === b ? 0 : a < b ? -1 : 1;
};
/** A copy. Each key is worked out once; equal ones keep their order, and what has none comes last. */
export const sortedBy = <Candidate>(
  candidates: readonly Candidate[],
  keyOf: (candidate: Candidate) => Key | undefined,
  isDescending: boolean,
) => {
  const isKnown = (key?: Key) => key !== undefined && !Number.isNaN(key);
  const keyed = candidates.map((candidate) => ({ candidate, key: keyOf(candidate) }));
  keyed.sort((a, b) => {
    if (!isKnown(a.key) || !isKnown(b.key)) return Number(isKnown(b.key)) - Number(isKnown(a.key));
    return compare(a.key as Key, b.key as Key) * (isDescending ? -1 : 1);
  });
  return keyed.map(({ candidate }) => candidate);
};
