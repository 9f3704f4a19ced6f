import { CardImage } from '@/components/players/CardImage';
import type { OfferedCardRecord } from '@/records/cards';
import { SPACING } from '@/theme/scales';

export const MULTIPLE_OFFER_CARDS_WIDTH = 90;
export const OFFER_CARDS_SEPARATOR_WIDTH = SPACING.s;
export const OFFER_CARDS_FULL_WIDTH = MULTIPLE_OFFER_CARDS_WIDTH + OFFER_CARDS_SEPARATOR_WIDTH;

/** One of several cards in a trade. */
export const PrivateOfferCardExchanged = ({ item }: { item: OfferedCardRecord }) => (
  <CardImage uri={item.card.PictureUrl} width={MULTIPLE_OFFER_CARDS_WIDTH} />
);
