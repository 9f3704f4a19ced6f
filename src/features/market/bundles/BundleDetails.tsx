import { ScrollView, StyleSheet, View } from 'react-native';
import { AuctionStatus } from '@/constants/market';
import { TransactionCardsLoading } from '@/features/market/TransactionCardsLoading';
import { useAuctionAutoRefresh } from '@/hooks/useAuctionAutoRefresh';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ListContainer } from '@/kit/lists/ListContainer';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { BottomSheetFooter } from '@/kit/sheets/BottomSheetFooter';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ScrollArea } from '@/kit/sheets/ScrollArea';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useGetBundleDetailsQuery } from '@/store/market/bundlesApi';
import { MODAL_BORDER_TOP, SPACING, BOTTOM_SHEET_TOP_BORDER_RADIUS } from '@/theme/sizes';
import { withFields } from '@/utils/withFields';
import { BundleBids } from './BundleBids';
import { BundleInfo } from './BundleInfo';
import { TransactionCardWrapperForBundles } from './TransactionCardWrapperForBundles';

/** A bundle with its cards and bids. */
export const BundleDetails = ({ route }: ScreenProps<'BundleDetails'>) => {
  const t = useT();
  const goBack = useGoBack();
  const { data: bundle, isFetching, refetch } = useGetBundleDetailsQuery({ bundleId: route.params.bundleId });
  useAuctionAutoRefresh(refetch, bundle?.auction.EndingAt, bundle?.auction.Status === AuctionStatus.ENDED);
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.panel}>
      <BottomSheetHeader title={t('market.bundleDetails')} closeBottomSheet={() => goBack()} />
      <ListContainer>
        {bundle && (
          <ScrollArea>
            <ScrollView contentContainerStyle={styles.content}>
              <BundleInfo bundleDetails={bundle} />
              <View style={styles.cards}>
                {withFields(bundle.cards, 'card', 'player').map((bundleCard) => (
                  <TransactionCardWrapperForBundles
                    key={bundleCard.card.TokenId}
                    auctionId={bundle.auction.AuctionId}
                    endingDate={bundle.auction.EndingAt}
                    bundleCard={bundleCard}
                  />
                ))}
              </View>
              <BundleBids bids={withFields(bundle.bids, 'bid')} />
              <BottomSheetFooter />
            </ScrollView>
          </ScrollArea>
        )}
        {!bundle && (
          <View style={styles.content}>
            {isFetching ? <TransactionCardsLoading /> : <RequestErrorMessage onRetry={() => void refetch()} />}
          </View>
        )}
      </ListContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    flex: 1,
    marginTop: MODAL_BORDER_TOP,
    overflow: 'hidden',
  },
  content: { gap: SPACING.l, paddingVertical: SPACING.l },
  cards: { gap: SPACING.s },
});
