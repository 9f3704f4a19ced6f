import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SavedFields } from '@/kit/sheets/SavedFields';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_BODY_HEIGHT } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface WatchlistFormProps {
  title: string;
  subtitle?: string;
  name: string;
  setName: (name: string) => void;
  buttonTitle: string;
  /** Gives whether it was saved; only then does the form go. What is refused is told, and stays as it was typed. */
  save: () => Promise<boolean>;
  close: () => void;
  /** What is to be saved is not known yet. */
  isWaiting?: boolean;
  /** Below the name. */
  children: ReactNode;
  /** In place of all fields, where nothing can be saved. */
  refusal?: ReactNode;
}

/** What a new watchlist and a changed one have in common. It is tall, so that the keyboard hides none of its fields. */
export const WatchlistForm = ({
  title,
  subtitle,
  name,
  setName,
  buttonTitle,
  save,
  close,
  isWaiting = false,
  children,
  refusal,
}: WatchlistFormProps) => {
  const write = useWrite();
  const [isSaving, setIsSaving] = useState(false);
  const press = async () => {
    setIsSaving(true);
    const isSaved = await save();
    setIsSaving(false);
    if (isSaved) close();
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(title)} subtitle={subtitle} closeBottomSheet={close} />
      <View style={styles.form}>
        {refusal || (
          <SavedFields isSaving={isSaving} style={styles.fields}>
            <CustomTextInput
              isRequired
              placeholder={write('watchlists.watchListName')}
              input={name}
              setInput={setName}
            />
            {children}
          </SavedFields>
        )}
        <View style={styles.button}>
          <FilledButton
            primary
            disabled={!name.trim() || !!refusal}
            isLoading={isSaving || isWaiting}
            title={upperFirst(buttonTitle)}
            onPress={() => void press()}
          />
        </View>
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  form: {
    flexShrink: 1, // its button stays above the keyboard
    gap: SPACING.l,
    height: BOTTOM_SHEET_BODY_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.l,
  },
  fields: { gap: SPACING.l },
  button: { alignSelf: 'center', marginTop: 'auto', width: '50%' },
});
