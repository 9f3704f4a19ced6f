import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useVisibleItems } from '@/features/gallery/useVisibleItems';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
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
const getCardId = ({ card }: GamingUtilityRecord) => card.TokenId;
const Separator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;
const GamingUtilityCardsLoading = () => <SkeletonColumn count={4} height={GAMING_UTILITY_CARD_HEIGHT} />;

const SearchGamingUtilityCards = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.search}>
      <SearchBar
        placeholder={t('gallery.utility.searchPlayer')}
        searchInputSelector={(state) => selectGamingUtilityFilters(state).search}
        setSearchInput={(search) => dispatch(setGalleryGamingUtilityFilters({ search }))}
      />
    </View>
  );
};

/** Lists the manager's cards, with their winnings and how often each was picked for a lineup. */
export const GalleryGamingUtility = ({ id }: { id: string }) => {
  const t = useT();
  const push = useNavigationPush();
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const filters = useAppSelector(selectGamingUtilityFilters);
  const listRef = useRef<FlashListRef<GamingUtilityRecord>>(null);
  useScrollToTopOnChange(filters, listRef);
  const { data, isFetching, refetch } = useGetGalleryGamingUtilityQuery({ managerSlug }, { skip: !managerSlug });
  const hasData = Array.isArray(data);
  const { visibleItems, showMore } = useVisibleItems(getFilteredGamingUtilityCards(hasData ? data : NONE, filters));
  const refreshControlProps = usePullToRefresh(refetch);
  const emptyListContent = hasData ? (
    <SmallEmptyState icon="vexaloCard" text={t('gwCenter.emptyStates.noPlayers')} />
  ) : (
    <RequestErrorMessage onRetry={() => void refetch()} />
  );
  return (
    <View style={styles.page}>
      <LongList
        ref={listRef}
        data={visibleItems}
        keyExtractor={getCardId}
        renderItem={({ item }) => <UtilityCard data={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={SearchGamingUtilityCards}
        ListEmptyComponent={!hasData && isFetching ? <GamingUtilityCardsLoading /> : emptyListContent}
        ListFooterComponent={BottomSpacer}
        onEndReached={showMore}
        onEndReachedThreshold={0.5}
        refreshControl={<RefreshControlCustom {...refreshControlProps} />}
      />
      <FloatingFilterButton
        title={t('filters.filters')}
        notificationCountSelector={selectGamingUtilityCardsActiveFilters}
        onPress={() => push('GamingUtilityFilters')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  footer: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
});
