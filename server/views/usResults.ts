import { UppercaseScarcities } from '@/constants/scarcities';
import type { USLineupsAnswer, USSportsLineup } from '@/records/results';
import { divisionId } from '../world/divisions';
import { gameweekId } from '../world/gameweeks';
import { leaderboardOf, type Entry } from '../world/leaderboards';
import { rewardsOf } from '../world/rewards';
import { isoTime } from './date';
import { divisionLogo } from './lineup';
import { amounts } from './price';

const lineupRecord = ({ lineup, score, rank, prize }: Entry, now: number): USSportsLineup => {
  const { gameweek, division } = lineup;
  const table = leaderboardOf(division, gameweek, now);
  const steps = division.prizes.map((step) => ({
    ...step,
    card: step.prize.cards?.[0],
    toScore: table[step.to - 1]?.score ?? 0,
  }));
  const next = steps.findLast(({ toScore }) => toScore > score);
  const [card] = prize?.cards ?? [];
  return {
    lineup: {
      lineupId: lineup.id,
      score,
      rank,
      projScore: score,
      projRank: rank,
      maxRank: Math.max(1, rank - 5),
      minRank: rank + 10,
    },
    division: {
      divisionId: divisionId(division, gameweek),
      displayName: division.name,
      logo: divisionLogo(lineup),
      gwId: gameweekId(gameweek),
      gwNumber: gameweek.number,
      endDate: isoTime(gameweek.end),
      paidRankLimit: division.prizes.at(-1)?.to ?? 0,
    },
    currentReward: {
      eth: amounts(prize?.eth ?? 0).eth,
      scarcity: card?.scarcity ?? '',
      tier: card?.tier ?? 0,
      scoreToNext: next ? Math.round((next.toScore - score) * 100) / 100 : 0,
      nextScarcity: next?.card?.scarcity ?? '',
      nextTier: next?.card?.tier ?? 0,
      nextEth: amounts(next?.prize.eth ?? 0).eth,
    },
    rewardOverview: steps.map(({ to, toScore, prize: won, card: wonCard }) => ({
      to,
      toScore,
      eth: amounts(won.eth ?? 0).eth,
      tier: wonCard?.tier ?? 0,
      scarcity: wonCard?.scarcity ?? '',
    })),
    hidden: lineup.hidden,
  };
};

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** A manager's basketball or baseball lineups of a gameweek and all that belongs to them. */
export const usResults = (entries: Entry[], now: number): USLineupsAnswer => {
  const rewards = rewardsOf(entries);
  const { eth, ...fiat } = amounts(rewards.eth);
  const cardsOf = (scarcity: keyof typeof rewards.cards) => ({ total_cards: rewards.cards[scarcity] ?? 0, text: '' });
  return {
    lineups: entries.map((entry) => lineupRecord(entry, now)),
    rewards: entries.flatMap(({ lineup, prize }) => {
      const { eth: won, ...money } = amounts(prize?.eth ?? 0);
      const lists = { reward_cards: prize?.cards ?? [], probabilisticBundles: prize?.boxes ?? [] };
      return prize ? [{ lineupId: lineup.id, eth: won, fiat: money, ...lists }] : [];
    }),
    rewards_level: rewards.level,
    eth_rewards: eth,
    fiat_rewards: fiat,
    limited_rewards: cardsOf(Limited),
    rare_rewards: cardsOf(Rare),
    super_rare_rewards: cardsOf(SuperRare),
    unique_rewards: cardsOf(Unique),
  };
};
