import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SportSelector } from '@/components/filters/SportSelector';
import { MediumPlayerCardsList } from '@/features/gallery/cards/MediumPlayerCardsList';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import type { OnSaleCardRecord } from '@/records/gallery';
import { useGetGalleryManagerInfoQuery } from '@/store/gallery/galleryApi';
import { resetOnSaleState, selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import { cardsOnSale, getGalleryOnSale, selectCardsToDisplay, selectOnSaleSport } from '@/store/gallery/onSale';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { OnSaleCard } from './OnSaleCard';

const getCardId = ({ card }: OnSaleCardRecord) => card.TokenId;
const renderCard = ({ item }: { item: OnSaleCardRecord }) => <OnSaleCard playerOnSale={item} />;

const OnSaleHeader = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.header}>
      <SportSelector
        withAll
        selectedItemSelector={(state) => selectOnSaleSport(state, id)}
        onPress={(sport) => dispatch(cardsOnSale.of(id).set({ sport }))}
      />
    </View>
  );
};

/** The manager's cards for sale. All sports are loaded at once, so switching between them needs no request. */
export const GalleryOnSale = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const { loading, isRefreshing, hasFailed } = useAppSelector(cardsOnSale.of(id).select);
  const cards = useAppSelector((state) => selectCardsToDisplay(state, id));
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const managerInfoRequest = useGetGalleryManagerInfoQuery({ managerSlug }, { skip: !managerSlug });
  const address = managerInfoRequest.data?.manager?.VexaloAddress;
  useEffect(() => {
    if (address) void dispatch(getGalleryOnSale({ id, address }));
    return () => void dispatch(resetOnSaleState({ id }));
  }, [address, dispatch, id]);

  const fetchCards = (refresh: boolean) =>
    address ? dispatch(getGalleryOnSale({ id, address, refresh })) : managerInfoRequest.refetch();
  useRefreshWhenStale(() => fetchCards(false));
  const isLoading = address ? loading : managerInfoRequest.isUninitialized || managerInfoRequest.isFetching;
  return (
    <MediumPlayerCardsList
      data={cards}
      keyExtractor={getCardId}
      renderItem={renderCard}
      ListHeaderComponent={<OnSaleHeader id={id} />}
      loading={isLoading}
      isRefreshing={isRefreshing}
      hasFailed={hasFailed || !address}
      onRetry={() => fetchCards(false)}
      onEndReached={() => dispatch(cardsOnSale.of(id).showMore())}
      onRefresh={() => fetchCards(true)}
    />
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
});
