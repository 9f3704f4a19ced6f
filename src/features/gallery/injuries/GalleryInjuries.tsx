import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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

const getKey = ({ player }: GalleryInjuryRecord) => player.PlayerId;
const Separator = () => <View style={styles.separator} />;
const Foot = () => <View style={styles.foot} />;
const InjuryCardsLoading = () => <SkeletonColumn count={6} height={GALLERY_INJURY_CARD_HEIGHT} />;

/** The manager's players who are out. */
export const GalleryInjuries = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const { rows, filters, loading, isRefreshing, hasFailed } = useAppSelector(injuries.of(id).select);
  const list = useRef<FlashListRef<GalleryInjuryRecord>>(null);
  useScrollToTopWhen(!rows.length, list);
  useEffect(() => {
    void dispatch(getGalleryInjuries({ id }));
    return () => void dispatch(resetInjuriesState({ id }));
  }, [dispatch, id]);
  useFreshPage(() => dispatch(refetchGalleryInjuries({ id, quietly: true })));
  useFiltersInForce(injuries.of(id), () => dispatch(getGalleryInjuries({ id })));
  const nothing = hasFailed ? (
    <RequestFailure onRetry={() => void dispatch(getGalleryInjuries({ id }))} />
  ) : (
    <SmallEmptyState icon="vexaloCard" text={write('gwCenter.emptyStates.noPlayers')} />
  );
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        data={rows}
        keyExtractor={getKey}
        renderItem={({ item }) => <GalleryInjuryCard injury={item} sport={filters.sport} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={Separator}
        ListEmptyComponent={loading ? InjuryCardsLoading : nothing}
        ListFooterComponent={Foot}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={() => void dispatch(refetchGalleryInjuries({ id }))}
          />
        }
      />
      <FloatingFilterButton
        title={write('filters.filters')}
        notificationCountSelector={(state) => selectInjuriesActiveFilters(state, id)}
        onPress={() => push('InjuriesFilters', { id })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  foot: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
});
