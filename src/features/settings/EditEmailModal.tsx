import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { LockedWhileSaving } from '@/kit/sheets/LockedWhileSaving';
import { ModalScrollView } from '@/kit/sheets/ModalScrollView';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { verifyEmailAddress } from '@/store/user/account';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Lets the user change the email address that Quillbit uses to contact them. */
export const EditEmailModal = ({ route }: ScreenProps<'EditEmailModal'>) => {
  const { userEmail = '', username = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [email, setEmail] = useState(userEmail);
  const [isSaving, setIsSaving] = useState(false);

  const closeModal = () => goBack();
  const saveEmail = async () => {
    setIsSaving(true);
    const result = await dispatch(verifyEmailAddress({ email: email.trim() }));
    if (verifyEmailAddress.fulfilled.match(result)) closeModal();
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader
        displayDragIndicator
        title={t('settings.editEmail.title')}
        subtitle={username}
        closeBottomSheet={closeModal}
      />
      <ModalScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Label size="large">Email</Label>
        <LockedWhileSaving isSaving={isSaving}>
          <CustomTextInput
            isRequired
            input={email}
            setInput={setEmail}
            label="Email"
            placeholder={userEmail}
            keyboardType="email-address"
            textContentType="emailAddress"
          />
        </LockedWhileSaving>
        <Body size="small" colorRef="onSurfaceVariant">
          {t('settings.emailDesc')}
        </Body>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <FilledButton secondary title={t('settings.editEmail.cancel')} onPress={closeModal} />
          </View>
          <View style={styles.button}>
            <FilledButton
              primary
              title={t('settings.editEmail.save')}
              disabled={!email.trim()}
              isLoading={isSaving}
              onPress={() => void saveEmail()}
            />
          </View>
        </View>
      </ModalScrollView>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING },
  buttons: { flexDirection: 'row', gap: SPACING.s, marginTop: SPACING.s },
  button: { flex: 1 },
});
