/** The quality of a reward box. */
export const BoxQuality = {
  Lite: 'LITE',
  Standard: 'STANDARD',
  Premium: 'PREMIUM',
} as const;
export type BoxQuality = (typeof BoxQuality)[keyof typeof BoxQuality];

/** How good a gameweek's rewards are. */
export const RewardLevel = {
  noReward: 'no_rewards',
  low: 'low',
  medium: 'medium',
  high: 'high',
} as const;
export type RewardLevel = (typeof RewardLevel)[keyof typeof RewardLevel];

/** Filters offer only tiers 0 to 3. */
export const RewardTiers = {
  Tier0: '0',
  Tier1: '1',
  Tier2: '2',
  Tier3: '3',
  Tier4: '4',
  Tier5: '5',
} as const;
export type RewardTiers = (typeof RewardTiers)[keyof typeof RewardTiers];
