import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ModalScrollView } from '@/kit/sheets/ModalScrollView';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch } from '@/store/store';
import { logInWithQuillbit } from '@/store/user/signIn';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** Sign-in for legacy accounts, which were created before users could sign in with Vexalo. */
export const LoginModal = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const passwordInputRef = useRef<TextInput>(null);

  const closeModal = () => goBack();
  const logIn = () => {
    closeModal();
    void dispatch(logInWithQuillbit(username, password));
  };
  const resetPassword = () => {
    closeModal();
    push('ForgotPasswordModal');
  };
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader
        displayDragIndicator
        title={translate('login.title')}
        subtitle={translate('login.legacyAccount')}
        closeBottomSheet={closeModal}
      />
      <ModalScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.notice}>
          <Body size="small">{translate('login.legacyLoginDesc')}</Body>
        </ThemedView>
        <Label size="large">{t('login.username')}</Label>
        <CustomTextInput
          isRequired
          input={username}
          setInput={setUsername}
          placeholder={t('login.username')}
          textContentType="username"
          returnKeyType="next"
          onSubmitEditing={() => passwordInputRef.current?.focus()}
        />
        <Label size="large">{t('login.password')}</Label>
        <CustomTextInput
          isRequired
          secureTextEntry
          ref={passwordInputRef}
          input={password}
          setInput={setPassword}
          placeholder={t('login.password')}
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={logIn}
        />
        <FilledButton secondary title={translate('login.legacyLogin')} onPress={logIn} />
        <TextButton neutral title={translate('login.forgotPassword')} onPress={resetPassword} />
      </ModalScrollView>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
  notice: { borderRadius: BORDER_RADIUS.small, borderWidth: 1, padding: SPACING.m },
});
