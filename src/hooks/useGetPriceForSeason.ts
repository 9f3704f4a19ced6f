import type { CardSeasonTypes } from '@/constants/cards';
import type { UppercaseScarcities } from '@/constants/scarcities';
import { type SeasonPriceTable } from '@/records/prices';
import { useAppSelector } from '@/store/store';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { getPriceForSeasonAndScarcity } from '@/utils/priceRecords';

/** The price of a player's cards in the main currency, and how it was found; of the favourite scarcity without another. */
export const useGetPriceForSeason = (
  table: SeasonPriceTable | null | undefined,
  season: CardSeasonTypes,
  scarcity?: UppercaseScarcities,
) => {
  const favorite = useAppSelector(selectFavoriteScarcity);
  return getPriceForSeasonAndScarcity(table, season, scarcity ?? favorite, useAppSelector(selectMainCurrency));
};
