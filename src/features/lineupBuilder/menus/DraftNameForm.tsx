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

// The two parts of the form for naming a draft. In a tall bottom sheet, the buttons stay at the bottom.

interface DraftNameFieldProps {
  name: string;
  setName: (name: string) => void;
  placeholder?: string;
  isSaving: boolean;
}

export const DraftNameField = ({ name, setName, placeholder, isSaving }: DraftNameFieldProps) => {
  const translate = useTranslate();
  const t = useT();
  const label = t('lineupBuilder.draftName');
  return (
    <View style={styles.field}>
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
    </View>
  );
};

interface DraftNameButtonsProps {
  name: string;
  confirmTitle: string;
  isSaving: boolean;
  confirm: () => void;
  cancel: () => void;
}

export const DraftNameButtons = ({ name, confirmTitle, isSaving, confirm, cancel }: DraftNameButtonsProps) => (
  <View style={styles.buttons}>
    <View style={styles.button}>
      <FilledButton secondary title={useT()('buttons.cancel')} onPress={cancel} />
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
);

const styles = StyleSheet.create({
  field: { gap: SPACING.m },
  buttons: { flexDirection: 'row', gap: SPACING.s, width: '100%' },
  button: { flex: 1 },
});
