import { StyleSheet, View } from 'react-native';
import { DRAFT_NAME_MAX_LENGTH } from '@/constants/lineupBuilder';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { SavedFields } from '@/kit/sheets/SavedFields';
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
  const write = useWrite();
  const label = write('lineupBuilder.draftName');
  return (
    <View style={styles.form}>
      <Body>{translate('lineupBuilder.addDraftDesc')}</Body>
      <Label size="large">{label}</Label>
      <SavedFields isSaving={isSaving}>
        <CustomTextInput
          input={name}
          setInput={setName}
          label={label}
          maxLength={DRAFT_NAME_MAX_LENGTH}
          placeholder={placeholder}
        />
      </SavedFields>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <FilledButton secondary title={write('buttons.cancel')} onPress={cancel} />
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
