import { StyleSheet, View } from 'react-native';
import { PlayerPositionsOptions } from '@/constants/positions';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { FailureLine } from '@/kit/lists/FailureLine';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { CollectionEntryRecord, CollectionRecord } from '@/records/gallery';
import { selectCollectionsPreferences } from '@/store/gallery/collections';
import { useGetCollectionOffersQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { getCollectionCards } from '@/utils/collections';
import { CollectionCardComponent } from './CollectionCardComponent';
import { COLLECTION_CARD_HEIGHT } from './collectionSizes';
import { useCollectionDetail } from './useCollectionDetail';

const getKey = ({ placeholderCard }: CollectionEntryRecord) => placeholderCard.PlayerId ?? placeholderCard.TokenId;
const Separator = () => <View style={styles.separator} />;
const Loading = () => <SkeletonColumn count={6} height={COLLECTION_CARD_HEIGHT} gap={SPACING.m} />;

const CollectionAllCardsHeader = () => {
  const write = useWrite();
  const push = useNavigationPush();
  const { cardsPositionFilter, cardsSortOrder } = useAppSelector(selectCollectionsPreferences);
  const position: TextKey =
    cardsPositionFilter === PlayerPositionsOptions.All
      ? 'playerPositions.all'
      : `playerPositions.${cardsPositionFilter.toLowerCase() as Lowercase<typeof cardsPositionFilter>}`;
  return (
    <View style={styles.buttons}>
      <View style={styles.button}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          label={write(position, { count: 2 })}
          onPress={() => push('CollectionCardsPositionsFilter')}
        />
      </View>
      <View style={styles.button}>
        <PullDownButton
          fullWidth
          neutralOpaqueBackground
          icon="Sort"
          label={write(`gallery.collections.cardsSortOrder.${cardsSortOrder}`)}
          onPress={() => push('CollectionCardsSortOrder')}
        />
      </View>
    </View>
  );
};

/** Every player of a collection: the manager's card of him, or what one costs. */
export const CollectionAllCards = ({ collection }: { collection: CollectionRecord }) => {
  const { teamId, scarcity, season } = collection;
  const { data: detail, isFetching, refetch } = useCollectionDetail(collection);
  const offersRequest = useGetCollectionOffersQuery({ teamId, scarcity, season });
  const { data: offers } = offersRequest;
  const { cardsPositionFilter, cardsSortOrder } = useAppSelector(selectCollectionsPreferences);
  const write = useWrite();
  const nothing = detail ? (
    <SmallEmptyState text={write('gwCenter.emptyStates.noPlayers')} />
  ) : (
    <RequestFailure onRetry={() => void refetch()} />
  );
  return (
    <LongList
      data={getCollectionCards(detail, cardsPositionFilter, cardsSortOrder)}
      extraData={offers}
      keyExtractor={getKey}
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
            <FailureLine name={write('filters.prices')} request={offersRequest} />
          </View>
        </>
      }
      ListEmptyComponent={!detail && isFetching ? Loading : nothing}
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
