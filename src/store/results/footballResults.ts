import { BoxQuality } from '@/constants/rewards';
import type { GameweekRecord } from '@/records/gameweeks';
import type {
  FootballLineupRecord,
  FootballLineupsResponse,
  FootballLineupsResultsRecord,
  LineupRewardRecord,
  LineupRewardResponse,
} from '@/records/results';

const toRewardRecord = (reward?: LineupRewardResponse): LineupRewardRecord => {
  if (!reward) return { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
  const cards = reward.reward_cards ?? [];
  const boxRewards = (reward.probabilisticBundles ?? []).map(() => ({ quality: BoxQuality.Premium, count: 1 }));
  const hasReward = reward.eth > 0 || cards.length > 0 || boxRewards.length > 0;
  return { cards, eth: reward.eth, fiat: reward.fiat, boxRewards, hasReward };
};

/** Returns the response's lineups as records, each with its rewards, gameweek and manager. */
export const getFootballFullLineups = (
  { lineups, rewards }: FootballLineupsResponse,
  { GwNumber: gameweekNumber }: GameweekRecord,
  managerSlug: string,
): FootballLineupRecord[] =>
  (lineups ?? []).map((entry) => ({
    ...entry,
    reward: toRewardRecord(rewards?.find(({ lineupId }) => lineupId === entry.lineup.LineupId)),
    gameweekNumber,
    managerSlug,
  }));

/** Returns the combined results of a manager's lineups, without the records that other slices store. */
export const getFormattedLineupsResults = (
  response: FootballLineupsResponse,
  gameweek: GameweekRecord,
  managerSlug: string,
): FootballLineupsResultsRecord => {
  const {
    lineups,
    long_term_leagues: _leagues,
    games: _games,
    stats: _stats,
    playerStatuses: _playerStatuses,
    ...results
  } = response;
  return { ...results, gameweekNumber: gameweek.GwNumber, managerSlug, lineupsCount: lineups?.length ?? 0 };
};
