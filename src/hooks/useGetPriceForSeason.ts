import type { CardSeasonTypes } from '@/constants/cards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { type SeasonPriceTable } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';

/**
 * The number in the main currency from a player's table of prices by season, and how it was found; of the favourite
 * scarcity without another. From a single price in each currency: `usePriceForCurrencyValues`.
 */
export const useGetPriceForSeason = (
  table: SeasonPriceTable | null | undefined,
  season: CardSeasonTypes,
  scarcity?: UppercaseScarcities,
) => {
  const favorite = useAppSelector(selectFavoriteScarcity);
  return getPriceForSeasonAndScarcity(table, season, scarcity ?? favorite, useAppSelector(selectMainCurrency));
};
