import type { FiatCurrencies } from '@/constants/currencies';
import { BoxQuality } from '@/constants/rewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import type { GameweekRewardsRecord, ScarcityRewardRecord } from '@/records/results';
import type { BoxReward } from '@/records/rewards';

/** What a manager has won in a gameweek, alike wherever it comes from. */
export interface RewardDetailsRecord {
  ethRewards: number;
  /** The same money. */
  fiatRewards: Record<FiatCurrencies, number>;
  coinsRewards?: number;
  limitedRewards: ScarcityRewardRecord;
  rareRewards: ScarcityRewardRecord;
  superRareRewards: ScarcityRewardRecord;
  uniqueRewards: ScarcityRewardRecord;
  boxRewards?: readonly BoxReward[];
}

const NO_CARDS: ScarcityRewardRecord = { total_cards: 0, text: '' };

/** What the lineups of a manager have won together. */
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

/** How many cards of each tier were won, by scarcity; the star tier comes first. */
export type RewardsTierDetailsRecord = Partial<Record<UppercaseScarcities, number[]>>;
const TIERS = 6;

export const calculateTiersRewardDetails = (results?: GameweekRewardsRecord | null): RewardsTierDetailsRecord => {
  const tiers: Record<string, number[]> = {};
  for (const { scarcity, tier = 0 } of (results?.rewards ?? []).flatMap(({ reward_cards }) => reward_cards ?? [])) {
    const counts = (tiers[(scarcity ?? '').toUpperCase()] ??= Array.from({ length: TIERS }, () => 0));
    if (counts[tier] !== undefined) counts[tier] += 1;
  }
  return tiers;
};

/** They may be listed, counted or only mentioned. */
const hasBoxes = (boxes: unknown) => (boxes instanceof Object ? Object.keys(boxes).length > 0 : !!boxes);

/**
 * Whether the lineups have won more than coins. Money counts by its amount in ETH, and boxes as soon as the server
 * names any.
 */
export const getHasRewards = (results?: GameweekRewardsRecord | null): boolean =>
  !!results &&
  ((results.eth_rewards ?? 0) > 0 ||
    getCardRewardCounts(getRewardDetails(results)).length > 0 ||
    hasBoxes(results.box_rewards));

export const getLandingPageRewardDetails = (rewards?: LandingPageRewardsRecord | null): RewardDetailsRecord => {
  const { gamingYield, coins, boxes, cards } = rewards ?? {};
  const { eth = 0, eur = 0, usd = 0, gbp = 0 } = gamingYield ?? {};
  const cardsOf = (scarcity: UppercaseScarcities) => ({
    total_cards: cards?.findLast((one) => one.scarcity === scarcity)?.count ?? 0,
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

/** The cards by scarcity, from the most common one up; without those of which there is none. */
export const getCardRewardCounts = (details: RewardDetailsRecord) =>
  [
    { scarcity: UppercaseScarcities.Limited, count: details.limitedRewards.total_cards },
    { scarcity: UppercaseScarcities.Rare, count: details.rareRewards.total_cards },
    { scarcity: UppercaseScarcities.SuperRare, count: details.superRareRewards.total_cards },
    { scarcity: UppercaseScarcities.Unique, count: details.uniqueRewards.total_cards },
  ].filter(({ count }) => count > 0);

const countMoneyLines = ({ ethRewards, coinsRewards = 0, boxRewards = [] }: RewardDetailsRecord) =>
  Number(ethRewards > 0 || coinsRewards > 0 || boxRewards.length > 0);

/** Cards share one line; money, coins and boxes another one. */
export const getNumberOfLinesForSummary = (details: RewardDetailsRecord): number =>
  countMoneyLines(details) + Number(getCardRewardCounts(details).length > 0);
/** Each scarcity has a line of its own. */
export const getNumberOfLinesDetailed = (details: RewardDetailsRecord): number =>
  countMoneyLines(details) + getCardRewardCounts(details).length;
