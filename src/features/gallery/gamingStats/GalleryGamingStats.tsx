import { StyleSheet, View } from 'react-native';
import { GAMING_STAT_CARD_HEIGHT, GAMING_STAT_CARD_WIDTH } from '@/features/gallery/GamingStatsCard';
import { useVisibleItems } from '@/features/gallery/useVisibleItems';
import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import type { GamingRewardCardRecord } from '@/records/gamingStats';
import { useGetGalleryGamingStatsQuery } from '@/store/gallery/galleryApi';
import { selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import { selectGalleryGamingRewardsFilters } from '@/store/gallery/gamingSlice';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { getFilteredRewardCards } from '@/utils/gamingStats';
import { GamingStatsHeader } from './GamingStatsHeader';
import { MediumPlayerGamingCard } from './MediumPlayerGamingCard';

const NONE: GamingRewardCardRecord[] = [];
const getCardId = ({ card }: GamingRewardCardRecord) => card.TokenId;
const Separator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;

const GamingStatsLoading = () => (
  <View style={styles.loading}>
    <TextSkeleton height={24} maxWidth={100} />
    <View style={styles.cards}>
      {[1, 2, 3, 4].map((cardNumber) => (
        <ContainerSkeleton key={cardNumber} height={GAMING_STAT_CARD_HEIGHT} width={GAMING_STAT_CARD_WIDTH} />
      ))}
    </View>
    <TextSkeleton height={24} maxWidth={100} />
    <ContainerSkeleton height={200} width={WIDTH_WITH_PADDING} />
  </View>
);

/** Shows what the manager's lineups have won: totals, a graph over time, and a list of the reward cards. */
export const GalleryGamingStats = ({ id }: { id: string }) => {
  const t = useT();
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const filters = useAppSelector(selectGalleryGamingRewardsFilters);
  const { data, isFetching, refetch } = useGetGalleryGamingStatsQuery({ managerSlug }, { skip: !managerSlug });
  const { visibleItems, showMore } = useVisibleItems(getFilteredRewardCards(data?.cards ?? NONE, filters));
  const refreshControlProps = usePullToRefresh(refetch);
  if (!data && isFetching) return <GamingStatsLoading />;
  if (!data) return <RequestErrorMessage onRetry={() => void refetch()} />;
  return (
    <LongList
      data={visibleItems}
      keyExtractor={getCardId}
      renderItem={({ item }) => <MediumPlayerGamingCard reward={item} />}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<GamingStatsHeader stats={data} />}
      ListEmptyComponent={<SmallEmptyState icon="vexaloCard" text={t('gwCenter.emptyStates.noPlayers')} />}
      ListFooterComponent={BottomSpacer}
      onEndReached={showMore}
      onEndReachedThreshold={0.5}
      refreshControl={<RefreshControlCustom {...refreshControlProps} />}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.s },
  footer: { height: 50 },
  loading: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.l },
  cards: { columnGap: SPACING.m, flexDirection: 'row', flexWrap: 'wrap', rowGap: SPACING.s },
});
