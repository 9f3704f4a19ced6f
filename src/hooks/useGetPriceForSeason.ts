import type { CardSeasonTypes } from '@/constants/cards';
import { selectFavoriteScarcity, selectMainCurrency } from '@/store/user/selectors';
import { useAppSelector } from '@/store/store';
import { getPriceForSeasonAndScarcity, type SeasonPriceTable } from '@/utils/priceRecords';

/** The price of a player's cards in the favourite scarcity and the main currency, and how it was found. */
export const useGetPriceForSeason = (table: SeasonPriceTable | null | undefined, season: CardSeasonTypes) =>
  getPriceForSeasonAndScarcity(
    table,
    season,
    useAppSelector(selectFavoriteScarcity),
    useAppSelector(selectMainCurrency),
  );
