import { useConvertAndFormatPrice } from '@/hooks/useConvertAndFormatPrice';
import { Currencies } from '@/constants/currencies';
import type { CardTagRecord } from '@/store/players/records';
import { PriceTag } from './PriceTag';

export const FixedPriceTag = ({ cardTag }: { cardTag: CardTagRecord }) => (
  <PriceTag icon="Sell" price={useConvertAndFormatPrice()(cardTag.price, cardTag.currency ?? Currencies.eth)} />
);
