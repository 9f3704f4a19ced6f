import type { CardSeasonTypes } from '@/constants/cards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { type PricesBySeasonAndScarcity } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';

/**
 * Returns a player's price for in-season, classic or all cards, in the main currency, and what the price is based on.
 * The default scarcity is the user's favorite. For a single price in several currencies, use
 * `usePriceForCurrencyValues`.
 */
export const useGetPriceForSeason = (
  table: PricesBySeasonAndScarcity | null | undefined,
  season: CardSeasonTypes,
  scarcity?: UppercaseScarcities,
) => {
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  return getPriceForSeasonAndScarcity(table, season, scarcity ?? favoriteScarcity, useAppSelector(selectMainCurrency));
};
