import type { FiatCurrencies } from '@/constants/currencies';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { LandingPageRewardsRecord } from '@/records/gameweeks';
import type { ScarcityRewardRecord } from '@/records/results';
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

export const getLandingPageRewardDetails = (rewards?: LandingPageRewardsRecord | null): RewardDetailsRecord => {
  const { gamingYield = {}, coins, boxes, cards = [] } = rewards ?? {};
  const { eth = 0, eur = 0, usd = 0, gbp = 0 } = gamingYield;
  const cardsOf = (scarcity: UppercaseScarcities) => ({
    total_cards: cards.findLast((one) => one.scarcity === scarcity)?.count ?? 0,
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
    boxRewards: boxes,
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

/** Cards share one line; money, coins and boxes another one. */
export const getNumberOfLinesForSummary = (details: RewardDetailsRecord): number => {
  const { ethRewards, coinsRewards = 0, boxRewards = [] } = details;
  const hasOthers = ethRewards > 0 || coinsRewards > 0 || boxRewards.length > 0;
  return Number(hasOthers) + Number(getCardRewardCounts(details).length > 0);
};
