import { ScrollView, StyleSheet, View } from 'react-native';
import { AuctionStatus } from '@/constants/market';
import { TransactionCardsLoading } from '@/features/market/TransactionCardsLoading';
import { useFreshAuction } from '@/hooks/useFreshAuction';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { BottomSheetFooter } from '@/kit/sheets/BottomSheetFooter';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useGetBundleDetailsQuery } from '@/store/market/bundlesApi';
import { MODAL_BORDER_TOP, SPACING, BOTTOM_SHEET_TOP_BORDER_RADIUS } from '@/theme/sizes';
import { entriesWith } from '@/utils/entriesWith';
import { BundleBids } from './BundleBids';
import { BundleInfo } from './BundleInfo';
import { TransactionCardWrapperForBundles } from './TransactionCardWrapperForBundles';

/** A bundle with its cards and bids. */
export const BundleDetails = ({ route }: ScreenProps<'BundleDetails'>) => {
  const write = useWrite();
  const goBack = useGoBack();
  const { data: bundle, isFetching, refetch } = useGetBundleDetailsQuery({ bundleId: route.params.bundleId });
  useFreshAuction(refetch, bundle?.auction.EndingAt, bundle?.auction.Status === AuctionStatus.ENDED);
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.panel}>
      <BottomSheetHeader title={write('market.bundleDetails')} closeBottomSheet={() => goBack()} />
      {bundle && (
        <ScrollView contentContainerStyle={styles.content}>
          <BundleInfo bundleDetails={bundle} />
          <View style={styles.cards}>
            {entriesWith(bundle.cards, 'card', 'player').map((card) => (
              <TransactionCardWrapperForBundles
                key={card.card.TokenId}
                auctionId={bundle.auction.AuctionId}
                endingDate={bundle.auction.EndingAt}
                bundleCard={card}
              />
            ))}
          </View>
          <BundleBids bids={entriesWith(bundle.bids, 'bid')} />
          <BottomSheetFooter />
        </ScrollView>
      )}
      {!bundle && (
        <View style={styles.content}>
          {isFetching ? <TransactionCardsLoading /> : <RequestFailure onRetry={() => void refetch()} />}
        </View>
      )}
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
