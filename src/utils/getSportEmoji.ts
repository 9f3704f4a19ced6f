import { Sports } from '@/constants/sports';

const EMOJIS: Partial<Record<Sports, string>> = { [Sports.VexaloBasketball]: '🏀', [Sports.VexaloBaseball]: '⚾' };
/** Marks a sport where there is room for one letter. */
export const getSportEmoji = (sport: Sports): string => EMOJIS[sport] ?? '⚽';
