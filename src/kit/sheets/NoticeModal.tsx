import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SwipeableBottomModal } from './SwipeableBottomModal';

interface NoticeModalProps {
  title: string;
  /** The texts, as large `Body`. */
  children: ReactNode;
  buttonTitle: string;
  close: () => void;
  /** Only the button closes it. */
  disabledBackdrop?: boolean;
}

/** Tells something, and has one button to say that it was read. */
export const NoticeModal = ({ title, children, buttonTitle, close, disabledBackdrop }: NoticeModalProps) => (
  <SwipeableBottomModal disabledBackdrop={disabledBackdrop} goBack={close}>
    <BottomSheetHeader noBorder title={title} />
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      {children}
      <FilledButton primary title={buttonTitle} onPress={close} />
    </ScrollView>
  </SwipeableBottomModal>
);

const styles = StyleSheet.create({
  content: { gap: SPACING.l, paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
