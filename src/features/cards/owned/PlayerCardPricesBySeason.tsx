import { PlayerCardClassicPrices } from '@/components/players/PlayerCardClassicPrices';
import type { CardSeasonTypes } from '@/constants/cards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { useFormatMainCurrencyPrice } from '@/hooks/useFormatMainCurrencyPrice';
import { selectPlayerPricesById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';

interface PlayerCardPricesBySeasonProps {
  playerId: string;
  seasonType: CardSeasonTypes;
  /** Defaults to the user's favorite scarcity. */
  scarcity?: UppercaseScarcities;
}

/** Floor price and recent average price of a player's cards with the given season type and scarcity. */
export const PlayerCardPricesBySeason = ({ playerId, seasonType, scarcity }: PlayerCardPricesBySeasonProps) => {
  const formatPrice = useFormatMainCurrencyPrice();
  const currency = useAppSelector(selectMainCurrency);
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const [floor, average] = [prices?.floor, prices?.last_avg].map((table) =>
    getPriceForSeasonAndScarcity(table, seasonType, scarcity ?? favoriteScarcity, currency),
  );
  return (
    <PlayerCardClassicPrices
      floorPrice={formatPrice(floor?.price)}
      average={formatPrice(average?.price)}
      valuationOrigin={average?.valuationOrigin}
    />
  );
};
