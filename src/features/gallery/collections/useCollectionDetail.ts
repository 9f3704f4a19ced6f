import type { CollectionRecord } from '@/records/gallery';
import { useGetCollectionDetailQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';

/** The players and figures of a collection; both of its pages ask once. */
export const useCollectionDetail = ({ teamId, scarcity, season }: CollectionRecord) => {
  const managerSlug = useAppSelector(selectVexaloSlug);
  return useGetCollectionDetailQuery({ managerSlug, teamSlug: teamId, scarcity, season });
};
