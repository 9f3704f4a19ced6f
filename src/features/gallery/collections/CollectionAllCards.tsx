import { StyleSheet, View } from 'react-native';
import { PlayerPositionsOptions } from '@/constants/positions';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorBanner } from '@/kit/lists/RequestErrorBanner';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { CollectionPlayerRecord, CollectionRecord } from '@/records/gallery';
import { selectCollectionsPreferences } from '@/store/gallery/collections';
import { useGetCollectionOffersQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { getCollectionPlayers } from '@/utils/collections';
import { CollectionCardComponent } from './CollectionCardComponent';
import { COLLECTION_CARD_HEIGHT } from './collectionSizes';
import { useCollectionDetail } from './useCollectionDetail';

const getPlayerKey = ({ placeholderCard }: CollectionPlayerRecord) =>
  placeholderCard.PlayerId ?? placeholderCard.TokenId;
const Separator = () => <View style={styles.separator} />;
const CollectionCardsSkeleton = () => <SkeletonColumn count={6} height={COLLECTION_CARD_HEIGHT} gap={SPACING.m} />;

const CollectionAllCardsHeader = () => {
  const t = useT();
  const push = useNavigationPush();
  const { cardsPositionFilter, cardsSortOrder } = useAppSelector(selectCollectionsPreferences);
  const positionLabelKey: TextKey =
    cardsPositionFilter === PlayerPositionsOptions.All
      ? 'playerPositions.all'
      : `playerPositions.${cardsPositionFilter.toLowerCase() as Lowercase<typeof cardsPositionFilter>}`;
  return (
    <View style={styles.buttons}>
      <View style={styles.button}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          label={t(positionLabelKey, { count: 2 })}
          onPress={() => push('CollectionCardsPositionsFilter')}
        />
      </View>
      <View style={styles.button}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          icon="Sort"
          label={t(`gallery.collections.cardsSortOrder.${cardsSortOrder}`)}
          onPress={() => push('CollectionCardsSortOrder')}
        />
      </View>
    </View>
  );
};

/**
 * A collection's players at the selected position, each with the user's card or the price of the cheapest card for
 * sale.
 */
export const CollectionAllCards = ({ collection }: { collection: CollectionRecord }) => {
  const { teamId, scarcity, season } = collection;
  const { data: detail, isFetching, refetch } = useCollectionDetail(collection);
  const offersRequest = useGetCollectionOffersQuery({ teamId, scarcity, season });
  const { data: offers } = offersRequest;
  const { cardsPositionFilter, cardsSortOrder } = useAppSelector(selectCollectionsPreferences);
  const t = useT();
  const emptyListContent = detail ? (
    <SmallEmptyState text={t('gwCenter.emptyStates.noPlayers')} />
  ) : (
    <RequestErrorMessage onRetry={() => void refetch()} />
  );
  return (
    <LongList
      data={getCollectionPlayers(detail, cardsPositionFilter, cardsSortOrder)}
      extraData={offers}
      keyExtractor={getPlayerKey}
      renderItem={({ item }) => (
        <CollectionCardComponent
          collectionCard={item}
          collection={collection}
          ongoingOffer={offers && (offers.bmpOffers?.[item.placeholderCard.PlayerId ?? '']?.offer ?? null)}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <>
          <CollectionAllCardsHeader />
          <View style={styles.failure}>
            <RequestErrorBanner name={t('filters.prices')} request={offersRequest} />
          </View>
        </>
      }
      ListEmptyComponent={!detail && isFetching ? CollectionCardsSkeleton : emptyListContent}
      ListFooterComponent={Separator}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.m },
  buttons: {
    flexDirection: 'row',
    gap: SPACING.s,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.s,
  },
  button: { flex: 1 },
  failure: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
