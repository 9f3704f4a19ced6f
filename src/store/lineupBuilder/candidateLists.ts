import type { AnyLineupRecord } from '@/records/lineupBuilder';
import { matchesSearch } from '@/utils/foldAccents';

// Helpers for the candidate lists of all sports

interface WithPlayerNames {
  player: { MatchName?: string; DisplayName?: string };
}

export const filterByName = <Candidate extends WithPlayerNames>(candidates: readonly Candidate[], search: string) =>
  candidates.filter(({ player }) => matchesSearch(search, player.MatchName, player.DisplayName));

/**
 * Returns a map from card ids to the lineups that contain the cards. If a card is in several lineups, the first one is
 * used.
 */
export const getLineupsByCardId = <Lineup extends AnyLineupRecord>(lineups: readonly Lineup[]) => {
  const lineupsByCardId = new Map<string, Lineup>();
  for (const lineup of lineups)
    for (const lineupCard of lineup.cards)
      if (lineupCard && !lineupsByCardId.has(lineupCard.card.TokenId))
        lineupsByCardId.set(lineupCard.card.TokenId, lineup);
  return lineupsByCardId;
};
