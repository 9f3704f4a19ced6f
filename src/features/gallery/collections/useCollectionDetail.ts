import type { CollectionRecord } from '@/records/gallery';
import { useGetCollectionDetailQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';

/** Fetches a collection's players and stats. Both tabs of the collection page share the request. */
export const useCollectionDetail = ({ teamId, scarcity, season }: CollectionRecord) => {
  const managerSlug = useAppSelector(selectVexaloSlug);
  return useGetCollectionDetailQuery({ managerSlug, teamSlug: teamId, scarcity, season });
};
