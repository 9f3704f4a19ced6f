import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SportSelector } from '@/components/filters/SportSelector';
import { MediumPlayerCardList } from '@/features/gallery/cards/MediumPlayerCardList';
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
  const vexaloAddress = managerInfoRequest.data?.manager?.VexaloAddress;
  useEffect(() => {
    if (vexaloAddress) void dispatch(getGalleryOnSale({ id, address: vexaloAddress }));
    return () => void dispatch(resetOnSaleState({ id }));
  }, [vexaloAddress, dispatch, id]);

  const fetchCards = (refresh: boolean) =>
    vexaloAddress ? dispatch(getGalleryOnSale({ id, address: vexaloAddress, refresh })) : managerInfoRequest.refetch();
  useRefreshWhenStale(() => fetchCards(false));
  const isLoading = vexaloAddress ? loading : managerInfoRequest.isUninitialized || managerInfoRequest.isFetching;
  return (
    <MediumPlayerCardList
      data={cards}
      keyExtractor={getCardId}
      renderItem={renderCard}
      ListHeaderComponent={<OnSaleHeader id={id} />}
      loading={isLoading}
      isRefreshing={isRefreshing}
      hasFailed={hasFailed || !vexaloAddress}
      onRetry={() => fetchCards(false)}
      onEndReached={() => dispatch(cardsOnSale.of(id).showMore())}
      onRefresh={() => fetchCards(true)}
    />
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
});
