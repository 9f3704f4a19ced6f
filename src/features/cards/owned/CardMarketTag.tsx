import { CardTagTypes } from '@/constants/cards';
import type { CardTagRecord } from '@/records/cards';
import { DynamicPriceTag, type DynamicPriceTagProps } from './DynamicPriceTag';
import { FixedPriceTag } from './FixedPriceTag';
import { NoPriceSetTag } from './NoPriceSetTag';
import { NotForSaleTag } from './NotForSaleTag';

interface CardMarketTagProps extends Omit<DynamicPriceTagProps, 'cardTag'> {
  cardTag?: CardTagRecord | null;
}

/** Tag with the sale status that the user has set for a card: an asking price, no price, or not for sale. */
export const CardMarketTag = ({ cardTag, ...priceProps }: CardMarketTagProps) => {
  if (!cardTag?.status) return <NoPriceSetTag />;
  switch (cardTag.tagType) {
    case CardTagTypes.NotForSale:
      return <NotForSaleTag />;
    case CardTagTypes.Fixed:
      return <FixedPriceTag cardTag={cardTag} />;
    case CardTagTypes.Dynamic:
      return <DynamicPriceTag cardTag={cardTag} {...priceProps} />;
    default:
      return null;
  }
};
