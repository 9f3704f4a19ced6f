import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBatches } from '@/features/gallery/useBatches';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { GamingUtilityRecord } from '@/records/gallery';
import { useGetGalleryGamingUtilityQuery } from '@/store/gallery/galleryApi';
import { selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import {
  selectGamingUtilityCardsActiveFilters,
  selectGamingUtilityFilters,
  setGalleryGamingUtilityFilters,
} from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { getFilteredGamingUtilityCards } from '@/utils/gamingUtility';
import { GAMING_UTILITY_CARD_HEIGHT, UtilityCard } from './UtilityCard';

const NONE: GamingUtilityRecord[] = [];
const getKey = ({ card }: GamingUtilityRecord) => card.TokenId;
const Separator = () => <View style={styles.separator} />;
const Foot = () => <View style={styles.foot} />;
const GamingUtilityCardsLoading = () => <SkeletonColumn count={4} height={GAMING_UTILITY_CARD_HEIGHT} />;

const SearchGamingUtilityCards = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.search}>
      <SearchBar
        placeholder={write('gallery.utility.searchPlayer')}
        searchInputSelector={(state) => selectGamingUtilityFilters(state).search}
        setSearchInput={(search) => dispatch(setGalleryGamingUtilityFilters({ search }))}
      />
    </View>
  );
};

/** How much each of the manager's cards has served him. */
export const GalleryGamingUtility = ({ id }: { id: string }) => {
  const write = useWrite();
  const push = useNavigationPush();
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const filters = useAppSelector(selectGamingUtilityFilters);
  const list = useRef<FlashListRef<GamingUtilityRecord>>(null);
  useScrollToTopWhen(filters, list);
  const { data, isFetching, refetch } = useGetGalleryGamingUtilityQuery({ managerSlug }, { skip: !managerSlug });
  const isThere = Array.isArray(data);
  const { shown, showMore } = useBatches(getFilteredGamingUtilityCards(isThere ? data : NONE, filters));
  const pull = usePullToRefresh(refetch);
  const nothing = isThere ? (
    <SmallEmptyState icon="vexaloCard" text={write('gwCenter.emptyStates.noPlayers')} />
  ) : (
    <RequestFailure onRetry={() => void refetch()} />
  );
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        data={shown}
        keyExtractor={getKey}
        renderItem={({ item }) => <UtilityCard data={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={SearchGamingUtilityCards}
        ListEmptyComponent={!isThere && isFetching ? <GamingUtilityCardsLoading /> : nothing}
        ListFooterComponent={Foot}
        onEndReached={showMore}
        onEndReachedThreshold={0.5}
        refreshControl={<RefreshControlCustom {...pull} />}
      />
      <FloatingFilterButton
        title={write('filters.filters')}
        notificationCountSelector={selectGamingUtilityCardsActiveFilters}
        onPress={() => push('GamingUtilityFilters')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  foot: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
});
