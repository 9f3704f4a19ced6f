import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { useTapShieldOnMount } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SwipeableBottomModal } from './SwipeableBottomModal';

interface ConfirmDialogSheetProps {
  title: string;
  subtitle?: string;
  explanation: string;
  actionButtonTitle: string;
  /**
   * Called when the user confirms. Must report its own errors. If it returns a promise, the sheet waits for it, and
   * stays open if it resolves to `false`.
   */
  action: () => void | Promise<boolean>;
  closeModal: () => void;
}

/** Bottom sheet that asks for confirmation before an action. For routes that are presented as a `modal`. */
export const ConfirmDialogSheet = ({
  title,
  subtitle,
  explanation,
  actionButtonTitle,
  action,
  closeModal,
}: ConfirmDialogSheetProps) => {
  const t = useT();
  const [isPending, setIsPending] = useState(false);
  // Prevents a double tap from pressing the confirm button, which is often where the user has just tapped to open this
  // sheet.
  useTapShieldOnMount();
  const confirm = async () => {
    const promise = action();
    if (promise) {
      setIsPending(true);
      const hasSucceeded = await promise;
      setIsPending(false);
      if (!hasSucceeded) return;
    }
    closeModal();
  };
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader noBorder title={title} subtitle={subtitle} />
      <View style={styles.content}>
        <Body size="large">{explanation}</Body>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <FilledButton secondary title={t('buttons.cancel')} onPress={closeModal} />
          </View>
          <View style={styles.button}>
            <FilledButton primary disabled={isPending} title={actionButtonTitle} onPress={() => void confirm()} />
          </View>
        </View>
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.xl, paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
  buttons: { flexDirection: 'row', gap: SPACING.s },
  button: { flex: 1 },
});
