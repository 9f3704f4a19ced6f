import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import type { GalleryInjuryRecord } from '@/records/gallery';
import { resetInjuriesState } from '@/store/gallery/gallerySlice';
import {
  getGalleryInjuries,
  injuries,
  refetchGalleryInjuries,
  selectInjuriesActiveFilters,
} from '@/store/gallery/injuries';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';
import { GALLERY_INJURY_CARD_HEIGHT, GalleryInjuryCard } from './GalleryInjuryCard';

const getPlayerId = ({ player }: GalleryInjuryRecord) => player.PlayerId;
const Separator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;
const InjuryCardsLoading = () => <SkeletonColumn count={6} height={GALLERY_INJURY_CARD_HEIGHT} />;

/** The manager's players who are injured or otherwise unavailable. */
export const GalleryInjuries = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const { rows, filters, loading, isRefreshing, hasFailed } = useAppSelector(injuries.of(id).select);
  const listRef = useRef<FlashListRef<GalleryInjuryRecord>>(null);
  useScrollToTopOnChange(!rows.length, listRef);
  useEffect(() => {
    void dispatch(getGalleryInjuries({ id }));
    return () => void dispatch(resetInjuriesState({ id }));
  }, [dispatch, id]);
  useRefreshWhenStale(() => dispatch(refetchGalleryInjuries({ id, silent: true })));
  useReloadOnFilterChange(injuries.of(id), () => dispatch(getGalleryInjuries({ id })));
  const emptyListContent = hasFailed ? (
    <RequestErrorMessage onRetry={() => void dispatch(getGalleryInjuries({ id }))} />
  ) : (
    <SmallEmptyState icon="vexaloCard" text={t('gwCenter.emptyStates.noPlayers')} />
  );
  return (
    <View style={styles.page}>
      <LongList
        ref={listRef}
        data={rows}
        keyExtractor={getPlayerId}
        renderItem={({ item }) => <GalleryInjuryCard injury={item} sport={filters.sport} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={Separator}
        ListEmptyComponent={loading ? InjuryCardsLoading : emptyListContent}
        ListFooterComponent={BottomSpacer}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={() => void dispatch(refetchGalleryInjuries({ id }))}
          />
        }
      />
      <FloatingFilterButton
        title={t('filters.filters')}
        notificationCountSelector={(state) => selectInjuriesActiveFilters(state, id)}
        onPress={() => push('InjuriesFilters', { id })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  footer: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
});
