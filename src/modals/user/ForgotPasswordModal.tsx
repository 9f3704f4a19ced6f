import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FilledButton } from '@/components/buttons/FilledButton';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { KeyboardAvoidingContainer } from '@/components/lists/KeyboardAvoidingContainer';
import { BottomSheetHeader } from '@/components/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/components/sheets/SwipeableBottomModal';
import { Body } from '@/components/text/Body';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useAppDispatch } from '@/store/store';
import { askForPasswordReset } from '@/store/user/signIn';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

export const ForgotPasswordModal = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const [username, setUsername] = useState('');

  const close = () => goBack('ForgotPasswordModal');
  const returnToLogin = () => {
    close();
    push('LoginModal');
  };
  const send = () => {
    void dispatch(askForPasswordReset({ username }));
    returnToLogin();
  };
  return (
    <KeyboardAvoidingContainer>
      <SwipeableBottomModal goBack={close}>
        <BottomSheetHeader
          displayDragIndicator
          title={translate('login.resetPassword')}
          closeBottomSheet={returnToLogin}
        />
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Body>{translate('login.resetPasswordDesc')}</Body>
          <CustomTextInput
            isRequired
            input={username}
            setInput={setUsername}
            placeholder={upperFirst(translate('login.username'))}
            textContentType="username"
          />
          <FilledButton primary title={upperFirst(translate('login.send'))} onPress={send} />
        </ScrollView>
      </SwipeableBottomModal>
    </KeyboardAvoidingContainer>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING } });
