import { Sports } from '@/constants/sports';

const SPORT_EMOJIS: Partial<Record<Sports, string>> = {
  [Sports.VexaloBasketball]: '🏀',
  [Sports.VexaloBaseball]: '⚾',
};
/** Returns an emoji for a sport, for places with room for only one character. */
export const getSportEmoji = (sport: Sports): string => SPORT_EMOJIS[sport] ?? '⚽';
