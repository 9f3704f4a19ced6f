import { BoxQuality } from '@/constants/rewards';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  FootballLineupRecord,
  FootballLineupsAnswer,
  FootballLineupsResultsRecord,
  LineupRewardRecord,
  RewardOfLineup,
} from '@/records/results';

const getReward = (won?: RewardOfLineup): LineupRewardRecord => {
  if (!won) return { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
  const cards = won.reward_cards ?? [];
  const boxRewards = (won.probabilisticBundles ?? []).map(() => ({ quality: BoxQuality.Premium, count: 1 }));
  const hasReward = won.eth > 0 || cards.length > 0 || boxRewards.length > 0;
  return { cards, eth: won.eth, fiat: won.fiat, boxRewards, hasReward };
};

/** The lineups of an answer, each with what it has won. */
export const getFootballFullLineups = (
  { lineups, rewards }: FootballLineupsAnswer,
  { GwNumber: gameweekNumber }: GameweekRecord,
  managerSlug: string,
): FootballLineupRecord[] =>
  (lineups ?? []).map((one) => ({
    ...one,
    reward: getReward(rewards?.find(({ lineupId }) => lineupId === one.lineup.LineupId)),
    gameweekNumber,
    managerSlug,
  }));

/** What they have in common. Their games and players are kept elsewhere. */
export const getFormattedLineupsResults = (
  answer: FootballLineupsAnswer,
  gameweek: GameweekRecord,
  managerSlug: string,
): FootballLineupsResultsRecord => {
  const { lineups, long_term_leagues: _leagues, games: _games, stats: _stats, playerStatuses: _, ...results } = answer;
  return { ...results, gameweekNumber: gameweek.GwNumber, managerSlug, lineupsCount: lineups?.length ?? 0 };
};
