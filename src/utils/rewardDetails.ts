import type { FiatCurrencies } from '@/constants/currencies';
import { BoxQuality } from '@/constants/rewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import type { GameweekRewardsRecord, ScarcityRewardRecord } from '@/records/results';
import type { BoxReward } from '@/records/rewards';

/** A manager's rewards in a gameweek. All responses are converted to this format because each has its own. */
export interface RewardDetailsRecord {
  ethRewards: number;
  /** The value of `ethRewards` in fiat currencies. */
  fiatRewards: Record<FiatCurrencies, number>;
  coinsRewards?: number;
  limitedRewards: ScarcityRewardRecord;
  rareRewards: ScarcityRewardRecord;
  superRareRewards: ScarcityRewardRecord;
  uniqueRewards: ScarcityRewardRecord;
  boxRewards?: readonly BoxReward[];
}

const NO_CARDS: ScarcityRewardRecord = { total_cards: 0, text: '' };

/** Returns the combined rewards of a manager's lineups. */
export const getRewardDetails = (results?: GameweekRewardsRecord | null): RewardDetailsRecord => ({
  ethRewards: results?.eth_rewards ?? 0,
  fiatRewards: { eur: 0, usd: 0, gbp: 0, ...results?.fiat_rewards },
  coinsRewards: results?.coins_rewards,
  limitedRewards: results?.limited_rewards ?? NO_CARDS,
  rareRewards: results?.rare_rewards ?? NO_CARDS,
  superRareRewards: results?.super_rare_rewards ?? NO_CARDS,
  uniqueRewards: results?.unique_rewards ?? NO_CARDS,
  boxRewards: (results?.rewards ?? []).flatMap(({ probabilisticBundles }) =>
    (probabilisticBundles ?? []).map(() => ({ quality: BoxQuality.Premium, count: 1 })),
  ),
});

/** Number of cards won in each tier, by scarcity. The star tier comes first. */
export type RewardsTierDetailsRecord = Partial<Record<UppercaseScarcities, number[]>>;
const TIER_COUNT = 6;

export const calculateTiersRewardDetails = (results?: GameweekRewardsRecord | null): RewardsTierDetailsRecord => {
  const countsByScarcity: Record<string, number[]> = {};
  for (const { scarcity, tier = 0 } of (results?.rewards ?? []).flatMap(({ reward_cards }) => reward_cards ?? [])) {
    const counts = (countsByScarcity[(scarcity ?? '').toUpperCase()] ??= Array.from({ length: TIER_COUNT }, () => 0));
    if (counts[tier] !== undefined) counts[tier] += 1;
  }
  return countsByScarcity;
};

/** Whether any boxes were won. The server may send an object with the boxes, their number or only a flag. */
const hasBoxes = (boxes: unknown) => (boxes instanceof Object ? Object.keys(boxes).length > 0 : !!boxes);

/** Whether the lineups have won anything other than coins. Money only counts if it includes an amount in ETH. */
export const getHasRewards = (results?: GameweekRewardsRecord | null): boolean =>
  !!results &&
  ((results.eth_rewards ?? 0) > 0 ||
    getCardRewardCounts(getRewardDetails(results)).length > 0 ||
    hasBoxes(results.box_rewards));

export const getLandingPageRewardDetails = (rewards?: LandingPageRewardsRecord | null): RewardDetailsRecord => {
  const { gamingYield, coins, boxes, cards } = rewards ?? {};
  const { eth = 0, eur = 0, usd = 0, gbp = 0 } = gamingYield ?? {};
  const cardsOf = (scarcity: UppercaseScarcities) => ({
    total_cards: cards?.findLast((entry) => entry.scarcity === scarcity)?.count ?? 0,
    text: '',
  });
  return {
    ethRewards: eth,
    fiatRewards: { eur, usd, gbp },
    coinsRewards: coins,
    limitedRewards: cardsOf(UppercaseScarcities.Limited),
    rareRewards: cardsOf(UppercaseScarcities.Rare),
    superRareRewards: cardsOf(UppercaseScarcities.SuperRare),
    uniqueRewards: cardsOf(UppercaseScarcities.Unique),
    boxRewards: boxes ?? [],
  };
};

/** Returns the number of cards of each scarcity, most common first. Scarcities without cards are left out. */
export const getCardRewardCounts = (details: RewardDetailsRecord) =>
  [
    { scarcity: UppercaseScarcities.Limited, count: details.limitedRewards.total_cards },
    { scarcity: UppercaseScarcities.Rare, count: details.rareRewards.total_cards },
    { scarcity: UppercaseScarcities.SuperRare, count: details.superRareRewards.total_cards },
    { scarcity: UppercaseScarcities.Unique, count: details.uniqueRewards.total_cards },
  ].filter(({ count }) => count > 0);

const countMoneyLines = ({ ethRewards, coinsRewards = 0, boxRewards = [] }: RewardDetailsRecord) =>
  Number(ethRewards > 0 || coinsRewards > 0 || boxRewards.length > 0);

/** Returns the number of lines in a summary: one for all cards, and one for money, coins and boxes. */
export const getNumberOfLinesForSummary = (details: RewardDetailsRecord): number =>
  countMoneyLines(details) + Number(getCardRewardCounts(details).length > 0);
/** Returns the number of lines in a detailed list: one for each scarcity, and one for money, coins and boxes. */
export const getNumberOfLinesDetailed = (details: RewardDetailsRecord): number =>
  countMoneyLines(details) + getCardRewardCounts(details).length;
