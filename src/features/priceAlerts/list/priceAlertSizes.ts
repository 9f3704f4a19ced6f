import { SPACING } from '@/theme/sizes';

export const PRICE_ALERTS_CARD_HEIGHT = 160;
export const PRICE_ALERTS_SEPARATOR_HEIGHT = SPACING.s;
