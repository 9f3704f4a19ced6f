import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SwipeableBottomModal } from './SwipeableBottomModal';

interface NoticeModalProps {
  title: string;
  /** Message, made of large `Body` components. */
  children: ReactNode;
  buttonTitle: string;
  close: () => void;
  /** Ignores taps outside the modal. */
  disabledBackdrop?: boolean;
}

/** Modal with a message and a single button that dismisses it. */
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
