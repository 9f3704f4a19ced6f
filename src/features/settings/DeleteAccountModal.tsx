import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useScreenReaderAnnouncement } from '@/hooks/useScreenReaderAnnouncement';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { SLOW_DOUBLE_TAP_MS, useTapShield } from '@/kit/TapShield';
import { Body } from '@/kit/text/Body';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { deleteAccount } from '@/store/user/account';
import { selectDeleteAccountError } from '@/store/user/selectors';
import { setDeleteAccountError } from '@/store/user/userSlice';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/**
 * Deletes the account after the user has confirmed it twice. The modal can't be closed during the request. If the
 * request fails, the user has to reopen the modal to try again.
 */
export const DeleteAccountModal = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const blockNextTap = useTapShield();
  const hasFailed = useAppSelector(selectDeleteAccountError);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  usePreventRemove(isDeleting, () => {}); // also blocks swipes and Android's back button
  useEffect(() => () => void dispatch(setDeleteAccountError(false)), [dispatch]);

  const closeModal = () => goBack();
  const confirmOrDelete = async () => {
    if (!isConfirmed) {
      blockNextTap(SLOW_DOUBLE_TAP_MS);
      return setIsConfirmed(true);
    }
    setIsDeleting(true);
    await dispatch(deleteAccount());
    setIsDeleting(false);
  };
  useScreenReaderAnnouncement(hasFailed ? t('settings.deleteError') : '');
  const explanationKey = isConfirmed ? 'settings.deleteExplanations2' : 'settings.deleteExplanations1';
  return (
    <SwipeableBottomModal goBack={closeModal} disabledBackdrop={isDeleting}>
      <BottomSheetHeader title={t('settings.deleteAccount')} closeBottomSheet={closeModal} />
      <View style={styles.content}>
        <Body size="large" role={hasFailed ? 'alert' : undefined} style={styles.text}>
          {t(hasFailed ? 'settings.deleteError' : explanationKey)}
        </Body>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <FilledButton primary disabled={isDeleting} title={t('buttons.cancel')} onPress={closeModal} />
          </View>
          <View style={styles.button}>
            <FilledButton
              secondary
              disabled={hasFailed}
              title={t(isConfirmed ? 'settings.deleteAccount' : 'buttons.continue')}
              isLoading={isDeleting}
              onPress={() => void confirmOrDelete()}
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
