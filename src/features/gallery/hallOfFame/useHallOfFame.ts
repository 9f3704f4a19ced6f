import { Sports } from '@/constants/sports';
import { useGetBestBasketballLineupsQuery, useGetBestFootballLineupsQuery } from '@/store/gallery/galleryApi';
import {
  selectGalleryHallOfFameFilters,
  setGalleryHallOfFameFilters,
  type GalleryRecord,
} from '@/store/gallery/gallerySlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';

type Choice = GalleryRecord['managerInfoFilters'];

/** A manager's best lineups of the sport, the scarcity and the order that are chosen. */
export const useHallOfFame = (id: string, managerSlug: string) => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => selectGalleryHallOfFameFilters(state, id));
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  const { sport, order } = chosen;
  const scarcity = chosen.scarcity ?? favoriteScarcity;
  const question = { managerSlug, scarcity, order };
  const isFootball = sport === Sports.VexaloFootball;
  const football = useGetBestFootballLineupsQuery(question, { skip: !isFootball });
  const basketball = useGetBestBasketballLineupsQuery(question, { skip: isFootball });
  const { refetch, isFetching } = isFootball ? football : basketball;
  return {
    sport,
    scarcity,
    order,
    // Those of another choice would pass for an answer.
    football: isFootball ? football.currentData : undefined,
    basketball: isFootball ? undefined : basketball.currentData,
    isFetching,
    refetch,
    /** What is pressed again is asked for again. */
    choose: (changes: Partial<Choice>) => {
      const next = { sport, scarcity, order, ...changes };
      const isSame = next.sport === sport && next.scarcity === scarcity && next.order === order;
      if (isSame) void refetch();
      dispatch(setGalleryHallOfFameFilters({ id, filters: changes }));
    },
  };
};
