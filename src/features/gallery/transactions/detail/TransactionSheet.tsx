import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

interface TransactionSheetProps {
  route: 'TransactionAuctionDetail' | 'TransactionOfferDetail' | 'TransactionRewardDetail';
  children: ReactNode;
}

/** Bottom sheet for a transaction's details. It opens immediately and is filled in when the response arrives. */
export const TransactionSheet = ({ route, children }: TransactionSheetProps) => {
  const t = useT();
  const goBack = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    // The loaded content fills the full height anyway, so dynamic sizing would only make the sheet jump.
    enableDynamicSizing: false,
    onClose: () => goBack(route),
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          backgroundColorRef="surfaceContainer"
          title={t('gallery.transactions.transactionDetails')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <SheetScrollView>
        <View style={styles.column}>{children}</View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
});
