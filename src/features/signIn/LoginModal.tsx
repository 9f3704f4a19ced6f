import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch } from '@/store/store';
import { logInWithQuillbit } from '@/store/user/signIn';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

/** For accounts from before the outside game signed managers in. */
export const LoginModal = () => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);

  const close = () => goBack();
  const logIn = () => {
    close();
    void dispatch(logInWithQuillbit(username, password));
  };
  const askForNewPassword = () => {
    close();
    push('ForgotPasswordModal');
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={translate('login.title')}
        subtitle={translate('login.legacyAccount')}
        closeBottomSheet={close}
      />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.notice}>
          <Body size="small">{translate('login.legacyLoginDesc')}</Body>
        </ThemedView>
        <CustomTextInput
          isRequired
          input={username}
          setInput={setUsername}
          placeholder={write('login.username')}
          textContentType="username"
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <CustomTextInput
          isRequired
          secureTextEntry
          ref={passwordField}
          input={password}
          setInput={setPassword}
          placeholder={write('login.password')}
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={logIn}
        />
        <FilledButton secondary title={translate('login.legacyLogin')} onPress={logIn} />
        <TextButton neutral title={translate('login.forgotPassword')} onPress={askForNewPassword} />
      </ScrollView>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
  notice: { borderRadius: BORDER_RADIUS.small, borderWidth: 1, padding: SPACING.m },
});
