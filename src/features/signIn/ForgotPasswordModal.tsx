import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ModalScrollView } from '@/kit/sheets/ModalScrollView';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { useAppDispatch } from '@/store/store';
import { askForPasswordReset } from '@/store/user/signIn';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

export const ForgotPasswordModal = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const [username, setUsername] = useState('');

  const closeModal = () => goBack();
  const returnToLogin = () => {
    closeModal();
    push('LoginModal');
  };
  const requestPasswordReset = () => {
    void dispatch(askForPasswordReset({ username }));
    returnToLogin();
  };
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader
        displayDragIndicator
        title={translate('login.resetPassword')}
        closeBottomSheet={returnToLogin}
      />
      <ModalScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Body>{translate('login.resetPasswordDesc')}</Body>
        <Label size="large">{t('login.username')}</Label>
        <CustomTextInput
          isRequired
          input={username}
          setInput={setUsername}
          placeholder={t('login.username')}
          textContentType="username"
        />
        <FilledButton primary disabled={!username.trim()} title={t('login.send')} onPress={requestPasswordReset} />
      </ModalScrollView>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING } });
