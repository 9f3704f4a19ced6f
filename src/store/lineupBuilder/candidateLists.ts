import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { foldAccents } from '@/utils/foldAccents';

// What the lists of candidates have in common in all sports

interface Named {
  player: { MatchName?: string; DisplayName?: string };
}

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
