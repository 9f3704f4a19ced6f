import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SavedFields } from '@/kit/sheets/SavedFields';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { verifyEmailAddress } from '@/store/user/account';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Where Quillbit writes to. */
export const EditEmailModal = ({ route }: ScreenProps<'EditEmailModal'>) => {
  const { userEmail = '', username = '' } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [email, setEmail] = useState(userEmail);
  const [isSaving, setIsSaving] = useState(false);

  const close = () => goBack();
  const save = async () => {
    setIsSaving(true);
    const answer = await dispatch(verifyEmailAddress({ email: email.trim() }));
    if (verifyEmailAddress.fulfilled.match(answer)) close();
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={write('settings.editEmail.title')}
        subtitle={username}
        closeBottomSheet={close}
      />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Label size="large">Email</Label>
        <SavedFields isSaving={isSaving}>
          <CustomTextInput
            isRequired
            input={email}
            setInput={setEmail}
            label="Email"
            placeholder={userEmail}
            keyboardType="email-address"
            textContentType="emailAddress"
          />
        </SavedFields>
        <Body size="small" colorRef="onSurfaceVariant">
          {write('settings.emailDesc')}
        </Body>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <FilledButton secondary title={write('settings.editEmail.cancel')} onPress={close} />
          </View>
          <View style={styles.button}>
            <FilledButton
              primary
              title={write('settings.editEmail.save')}
              disabled={!email.trim()}
              isLoading={isSaving}
              onPress={() => void save()}
            />
          </View>
        </View>
      </ScrollView>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
  buttons: { flexDirection: 'row', gap: SPACING.s, marginTop: SPACING.s },
  button: { flex: 1 },
});
