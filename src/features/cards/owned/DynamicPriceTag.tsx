import type { CardSeasonTypes } from '@/constants/cards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useGetPriceForSeason } from '@/hooks/useGetPriceForSeason';
import { useMainCurrencyPrice } from '@/hooks/useMainCurrencyPrice';
import type { CardTagRecord } from '@/records/cards';
import { selectPlayerPricesById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { getDynamicPrice, getDynamicPriceLabel } from '@/utils/dynamicPrices';
import { PriceTag } from './PriceTag';

export interface DynamicPriceTagProps {
  cardTag: CardTagRecord;
  playerId: string;
  seasonType: CardSeasonTypes;
  /** Defaults to the user's favorite scarcity. */
  scarcity?: UppercaseScarcities;
}

/** An asking price that follows the market price. */
export const DynamicPriceTag = ({ cardTag, playerId, seasonType, scarcity }: DynamicPriceTagProps) => {
  const { status = '' } = cardTag;
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const floor = useGetPriceForSeason(prices?.floor, seasonType, scarcity);
  const average = useGetPriceForSeason(prices?.last_avg, seasonType, scarcity);
  const price = useMainCurrencyPrice(getDynamicPrice(status, floor.price, average.price));
  return <PriceTag icon="VitalSigns" label={getDynamicPriceLabel(status)} price={price} />;
};
