import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT } from '@/features/gallery/cards/cardSizes';
import { MediumPlayerCardsLoading } from '@/features/gallery/cards/MediumPlayerCardsLoading';
import { useTranslate } from '@/hooks/useTranslate';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { RosterPriceRecord } from '@/records/gallery';
import { useGetRoasterPriceFinancialHistoryQuery } from '@/store/gallery/galleryApi';
import { resetRoasterPriceState, selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import {
  getGalleryRoasterPrice,
  loadMoreRoasterPrice,
  refetchRoasterPrice,
  rosterPrice,
  selectRoasterPriceCurrencyFilters,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { upperFirst } from '@/utils/upperFirst';
import { RoasterPriceCardComponent } from './RoasterPriceCardComponent';
import { RoasterPriceHeader } from './RoasterPriceHeader';

const getKey = ({ card }: RosterPriceRecord) => card.TokenId;
const Separator = () => <View style={styles.separator} />;
const MoreLoading = () => (
  <View style={styles.more}>
    <MediumPlayerCardsLoading />
  </View>
);

/** What the manager's cards are worth, together and one by one. Each visit begins in his main currency. */
export const GalleryRoasterPrice = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const mainCurrency = useAppSelector(selectMainCurrency);
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const currency = useAppSelector((state) => selectRoasterPriceCurrencyFilters(state, id));
  const { rows, loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(
    rosterPrice.of(id).select,
  );
  const history = useGetRoasterPriceFinancialHistoryQuery({ managerSlug, currency }, { skip: !managerSlug });
  useEffect(() => {
    void dispatch(getGalleryRoasterPrice({ id }));
    return () => void dispatch(resetRoasterPriceState({ id }));
  }, [dispatch, id, mainCurrency]);

  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreRoasterPrice({ id }));
  };
  const refresh = () => {
    void dispatch(refetchRoasterPrice({ id }));
    void history.refetch();
  };
  const nothing = hasFailed ? (
    <RequestFailure onRetry={() => void dispatch(getGalleryRoasterPrice({ id }))} />
  ) : (
    <SmallEmptyState withMarginTop={false} text={upperFirst(translate('gwCenter.emptyStates.noPlayers'))} />
  );
  return (
    <FlashList
      data={rows}
      extraData={currency}
      keyExtractor={getKey}
      renderItem={({ item }) => <RoasterPriceCardComponent data={item} currentCurrency={currency} />}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<RoasterPriceHeader id={id} history={history} />}
      ListEmptyComponent={loading ? MediumPlayerCardsLoading : nothing}
      ListFooterComponent={isLoadingMore ? MoreLoading : Separator}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
  more: { paddingVertical: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
});
