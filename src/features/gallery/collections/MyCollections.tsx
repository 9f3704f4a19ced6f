import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScarcityCounts } from '@/features/gallery/ScarcityCounts';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { LongList } from '@/kit/lists/LongList';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CollectionRecord } from '@/records/gallery';
import {
  countCollectionsFilter,
  selectCollectionsPreferences,
  selectSortedCollections,
} from '@/store/gallery/collections';
import { useGetCollectionsQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import {
  FLOATING_BUTTON_TOTAL_HEIGHT,
  MAIN_CONTAINER_PADDING,
  WIDTH_WITH_PADDING,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { countCollectionsByScarcity, getCollectionId } from '@/utils/collections';
import { CollectionComponent } from './CollectionComponent';
import { COLLECTION_ITEM_HEIGHT } from './collectionSizes';
import { MyCollectionsTopBar } from './MyCollectionsTopBar';

const getCollectionKey = ({ teamId, scarcity, season }: CollectionRecord) => getCollectionId(teamId, scarcity, season);
const renderCollection = ({ item }: { item: CollectionRecord }) => <CollectionComponent collection={item} />;
const Separator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;

const MyCollectionsHeader = ({ collections }: { collections: readonly CollectionRecord[] }) => (
  <ThemedView style={styles.header}>
    <Title size="small">{`${collections.length} collections`}</Title>
    <ScarcityCounts counts={countCollectionsByScarcity(collections)} />
  </ThemedView>
);

const MyCollectionSkeleton = () => (
  <View style={styles.skeletons}>
    <ContainerSkeleton height={100} width={WIDTH_WITH_PADDING} />
    {Array.from({ length: 5 }, (_, index) => (
      <ContainerSkeleton key={index} height={COLLECTION_ITEM_HEIGHT} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

/** The user's collections. Each contains the cards of one club, scarcity and season. */
export const MyCollections = () => {
  const t = useT();
  const push = useNavigationPush();
  const managerSlug = useAppSelector(selectVexaloSlug);
  const collections = useAppSelector(selectSortedCollections);
  const { sortKey, leagues, scarcities, seasons, ...search } = useAppSelector(selectCollectionsPreferences);
  const searchText = search.searchByNameEnabled && search.searchInput;
  const listRef = useRef<FlashListRef<CollectionRecord>>(null);
  useScrollToTopOnChange([sortKey, leagues, scarcities, seasons, searchText], listRef);
  const { data, isFetching, refetch } = useGetCollectionsQuery({ managerSlug }, { refetchOnMountOrArgChange: true });
  const emptyListContent = data ? (
    <SmallEmptyState
      text={t(data.length ? 'gwCenter.lineups.searchManagerResults.noResults' : 'gallery.collections.noCollections')}
    />
  ) : (
    <RequestErrorMessage onRetry={() => void refetch()} />
  );
  return (
    <MainContainer>
      <CustomStatusbar />
      <MyCollectionsTopBar />
      <StandardPageInnerContainer>
        <LongList
          ref={listRef}
          data={collections}
          keyExtractor={getCollectionKey}
          renderItem={renderCollection}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={collections.length ? <MyCollectionsHeader collections={collections} /> : null}
          ListEmptyComponent={isFetching && !data ? MyCollectionSkeleton : emptyListContent}
          ListFooterComponent={BottomSpacer}
        />
        <FloatingFilterButton
          title={t('filters.filters')}
          notificationCountSelector={countCollectionsFilter}
          onPress={() => push('CollectionsFilters')}
        />
      </StandardPageInnerContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.m },
  footer: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  header: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.m,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    marginVertical: SPACING.l,
    padding: SPACING.m,
  },
  skeletons: { alignItems: 'center', gap: SPACING.l, paddingTop: SPACING.l },
});
