import { StyleSheet, View } from 'react-native';
import { DRAFT_NAME_MAX_LENGTH } from '@/constants/lineupBuilder';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { LockedWhileSaving } from '@/kit/sheets/LockedWhileSaving';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { SPACING } from '@/theme/sizes';

interface DraftNameFormProps {
  name: string;
  setName: (name: string) => void;
  placeholder?: string;
  confirmTitle: string;
  isSaving: boolean;
  confirm: () => void;
  cancel: () => void;
}

export const DraftNameForm = ({
  name,
  setName,
  placeholder,
  confirmTitle,
  isSaving,
  confirm,
  cancel,
}: DraftNameFormProps) => {
  const translate = useTranslate();
  const t = useT();
  const label = t('lineupBuilder.draftName');
  return (
    <View style={styles.form}>
      <Body>{translate('lineupBuilder.addDraftDesc')}</Body>
      <Label size="large">{label}</Label>
      <LockedWhileSaving isSaving={isSaving}>
        <CustomTextInput
          input={name}
          setInput={setName}
          label={label}
          maxLength={DRAFT_NAME_MAX_LENGTH}
          placeholder={placeholder}
        />
      </LockedWhileSaving>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <FilledButton secondary title={t('buttons.cancel')} onPress={cancel} />
        </View>
        <View style={styles.button}>
          <FilledButton
            primary
            title={confirmTitle}
            disabled={name.length > DRAFT_NAME_MAX_LENGTH}
            isLoading={isSaving}
            onPress={confirm}
          />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { gap: SPACING.m },
  buttons: { flexDirection: 'row', gap: SPACING.s, marginTop: SPACING.l },
  button: { flex: 1 },
});
