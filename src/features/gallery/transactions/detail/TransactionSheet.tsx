import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

interface TransactionSheetProps {
  route: 'TransactionAuctionDetail' | 'TransactionOfferDetail' | 'TransactionRewardDetail';
  children: ReactNode;
}

/** The sheet of one transaction. It shows its pieces at once, and fills them when the answer comes. */
export const TransactionSheet = ({ route, children }: TransactionSheetProps) => {
  const write = useWrite();
  const goBack = useGoBack();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    // What comes fills the whole height: the sheet would only jump.
    enableDynamicSizing: false,
    onClose: () => goBack(route),
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          backgroundColorRef="surfaceContainer"
          title={write('gallery.transactions.transactionDetails')}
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
