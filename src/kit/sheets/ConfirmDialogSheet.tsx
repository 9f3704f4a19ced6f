import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { useTimeToRead } from '@/kit/TapShield';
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
   * Tells by itself when it fails. The sheet goes at once or, when it gives a promise, as soon as that gives true: a
   * refusal leaves it open.
   */
  action: () => void | Promise<boolean>;
  closeModal: () => void;
}

/** Asks once more before something is done. For routes that are shown as a `modal`. */
export const ConfirmDialogSheet = ({
  title,
  subtitle,
  explanation,
  actionButtonTitle,
  action,
  closeModal,
}: ConfirmDialogSheetProps) => {
  const write = useWrite();
  const [isWaiting, setIsWaiting] = useState(false);
  // What leads here often stands where the answer does.
  useTimeToRead();
  const confirm = async () => {
    const end = action();
    if (end) {
      setIsWaiting(true);
      const isDone = await end;
      setIsWaiting(false);
      if (!isDone) return;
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
            <FilledButton secondary title={write('buttons.cancel')} onPress={closeModal} />
          </View>
          <View style={styles.button}>
            <FilledButton primary disabled={isWaiting} title={actionButtonTitle} onPress={() => void confirm()} />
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
