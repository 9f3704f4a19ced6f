import { Currencies } from '@/constants/currencies';
import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import type { CardTagRecord } from '@/records/cards';
import { PriceTag } from './PriceTag';

export const FixedPriceTag = ({ cardTag }: { cardTag: CardTagRecord }) => (
  <PriceTag icon="Sell" price={useConvertAndFormatPrice()(cardTag.price, cardTag.currency ?? Currencies.eth)} />
);
