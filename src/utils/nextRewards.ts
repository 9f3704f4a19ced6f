import type { CoinsRewardRecord, FootballCompetitionRecord } from '@/records/gameweeks';
import type { NextRewardLevelRecord, AmericanLineupRecord } from '@/records/results';

/** A competition's progress. The card counts include all managers' lineups. */
export interface NextRewardsCompetitionRecord {
  cardsLeft: number;
  cardsLive: number;
  cardsPlayed: number;
  coinsRewards: CoinsRewardRecord[];
  displayName: string;
  divisionId: string;
  endDate: string;
  gameWeek: string;
  gwNumber: number;
}

export const formatFootballNextRewardsCompetition = (
  competition?: FootballCompetitionRecord | null,
): NextRewardsCompetitionRecord => ({
  cardsLeft: competition?.CardsLeft ?? 0,
  cardsLive: competition?.CardsLive ?? 0,
  cardsPlayed: competition?.CardsPlayed ?? 0,
  coinsRewards: competition?.CoinsRewards ?? [],
  displayName: competition?.DisplayName ?? '',
  divisionId: competition?.DivisionId ?? '',
  endDate: competition?.EndDate ?? '',
  gameWeek: competition?.GameWeek ?? '',
  gwNumber: competition?.GwNumber ?? 0,
});

/** Returns the reward levels of a basketball or baseball lineup. */
export const formatNextRewards = (lineup?: AmericanLineupRecord | null): NextRewardLevelRecord[] =>
  (lineup?.rewardOverview ?? []).map(({ toScore = 0, to, eth, tier, scarcity }) => ({
    gap: (lineup?.lineup.score ?? 0) - toScore,
    reward: { rank: to },
    reward_cards: scarcity ? [{ tier, scarcity: scarcity.toLowerCase() }] : [],
    eth,
  }));

/** Returns the index of the first level that the lineup has reached, or of the last level if it has reached none. */
export const getRewardRank = (levels: readonly NextRewardLevelRecord[]): number => {
  const index = levels.findIndex(({ gap }) => gap >= 0);
  return index < 0 ? levels.length - 1 : index;
};
