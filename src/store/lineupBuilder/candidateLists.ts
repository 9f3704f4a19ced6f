import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { isNamed } from '@/utils/foldAccents';

// What the lists of candidates have in common in all sports

interface Named {
  player: { MatchName?: string; DisplayName?: string };
}

export const findByName = <Candidate extends Named>(candidates: readonly Candidate[], search: string) =>
  candidates.filter(({ player }) => isNamed(search, player.MatchName, player.DisplayName));

/** The first lineup of a draft that holds a card, by the card's id. */
export const lineupsByCard = <Lineup extends AnyLineupRecord>(lineups: readonly Lineup[]) => {
  const found = new Map<string, Lineup>();
  for (const lineup of lineups)
    for (const entry of lineup.cards)
      if (entry && !found.has(entry.card.TokenId)) found.set(entry.card.TokenId, lineup);
  return found;
};
