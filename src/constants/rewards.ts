export const BoxQuality = {
  Lite: 'LITE',
  Standard: 'STANDARD',
  Premium: 'PREMIUM',
} as const;
export type BoxQuality = (typeof BoxQuality)[keyof typeof BoxQuality];

/** How valuable a gameweek's rewards are. */
export const RewardLevel = {
  noReward: 'no_rewards',
  low: 'low',
  medium: 'medium',
  high: 'high',
} as const;
export type RewardLevel = (typeof RewardLevel)[keyof typeof RewardLevel];

/** Reward tiers, from best to worst. Filters only offer tiers 0 to 3. */
export const RewardTiers = {
  Tier0: '0',
  Tier1: '1',
  Tier2: '2',
  Tier3: '3',
  Tier4: '4',
  Tier5: '5',
} as const;
export type RewardTiers = (typeof RewardTiers)[keyof typeof RewardTiers];
