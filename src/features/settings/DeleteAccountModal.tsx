import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { SLOW_DOUBLE_TAP, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { deleteAccount } from '@/store/user/account';
import { selectDeleteAccountError } from '@/store/user/selectors';
import { setDeleteAccountError } from '@/store/user/userSlice';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Deletes the account at the second press. Nothing closes it meanwhile. After a failure it has to be opened again. */
export const DeleteAccountModal = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const raiseShield = useTapShield();
  const hasFailed = useAppSelector(selectDeleteAccountError);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  usePreventRemove(isDeleting, () => {}); // a swipe and Android's own "back" as well
  useEffect(() => () => void dispatch(setDeleteAccountError(false)), [dispatch]);

  const close = () => goBack();
  const proceed = async () => {
    if (!isConfirmed) {
      raiseShield(SLOW_DOUBLE_TAP);
      return setIsConfirmed(true);
    }
    setIsDeleting(true);
    await dispatch(deleteAccount());
    setIsDeleting(false);
  };
  useAnnouncement(hasFailed ? write('settings.deleteError') : '');
  const explanation = isConfirmed ? 'settings.deleteExplanations2' : 'settings.deleteExplanations1';
  return (
    <SwipeableBottomModal goBack={close} disabledBackdrop={isDeleting}>
      <BottomSheetHeader title={write('settings.deleteAccount')} closeBottomSheet={close} />
      <View style={styles.content}>
        <Body size="large" role={hasFailed ? 'alert' : undefined} style={styles.text}>
          {write(hasFailed ? 'settings.deleteError' : explanation)}
        </Body>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <FilledButton primary disabled={isDeleting} title={write('buttons.cancel')} onPress={close} />
          </View>
          <View style={styles.button}>
            <FilledButton
              secondary
              disabled={hasFailed}
              title={write(isConfirmed ? 'settings.deleteAccount' : 'buttons.continue')}
              isLoading={isDeleting}
              onPress={() => void proceed()}
            />
          </View>
        </View>
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.xl, padding: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: SPACING.s },
  button: { flex: 1 },
});
