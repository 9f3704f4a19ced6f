import { Sports } from '@/constants/sports';
import { useGetBestBasketballLineupsQuery, useGetBestFootballLineupsQuery } from '@/store/gallery/galleryApi';
import {
  selectGalleryHallOfFameFilters,
  setGalleryHallOfFameFilters,
  type GalleryRecord,
} from '@/store/gallery/gallerySlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';

type HallOfFameFilters = GalleryRecord['managerInfoFilters'];

/** Fetches a manager's best lineups for the selected sport, scarcity and sort order. */
export const useHallOfFame = (id: string, managerSlug: string) => {
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => selectGalleryHallOfFameFilters(state, id));
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  const { sport, order } = filters;
  const scarcity = filters.scarcity ?? favoriteScarcity;
  const queryArgs = { managerSlug, scarcity, order };
  const isFootball = sport === Sports.VexaloFootball;
  // Lineups that were shown before appear immediately, and are refetched.
  const options = { refetchOnMountOrArgChange: true };
  const footballRequest = useGetBestFootballLineupsQuery(queryArgs, { ...options, skip: !isFootball });
  const basketballRequest = useGetBestBasketballLineupsQuery(queryArgs, { ...options, skip: isFootball });
  const { refetch, isFetching } = isFootball ? footballRequest : basketballRequest;
  return {
    sport,
    scarcity,
    order,
    // `data` may still contain the lineups for the previous filters, so `currentData` is used.
    football: isFootball ? footballRequest.currentData : undefined,
    basketball: isFootball ? undefined : basketballRequest.currentData,
    isFetching,
    refetch,
    /** Changes the filters. Selecting the current value again refetches the lineups. */
    changeFilters: (changes: Partial<HallOfFameFilters>) => {
      const newFilters = { sport, scarcity, order, ...changes };
      const isUnchanged = newFilters.sport === sport && newFilters.scarcity === scarcity && newFilters.order === order;
      if (isUnchanged) void refetch();
      dispatch(setGalleryHallOfFameFilters({ id, filters: changes }));
    },
  };
};
