import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { LockedWhileSaving } from '@/kit/sheets/LockedWhileSaving';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_BODY_HEIGHT } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

interface WatchlistFormProps {
  title: string;
  subtitle?: string;
  name: string;
  setName: (name: string) => void;
  buttonTitle: string;
  /** Resolves to whether the watchlist was saved. If not, the form stays open and keeps the user's input. */
  save: () => Promise<boolean>;
  close: () => void;
  /** Whether data needed for saving is still loading. */
  isWaiting?: boolean;
  /** Form fields below the name field. */
  children: ReactNode;
  /** Shown instead of the form fields if no watchlist can be saved. */
  unavailableState?: ReactNode;
}

/** Form to create or edit a watchlist. */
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
  unavailableState,
}: WatchlistFormProps) => {
  const t = useT();
  const [isSaving, setIsSaving] = useState(false);
  const submit = async () => {
    setIsSaving(true);
    const isSaved = await save();
    setIsSaving(false);
    if (isSaved) close();
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(title)} subtitle={subtitle} closeBottomSheet={close} />
      <View style={styles.form}>
        {unavailableState || (
          <LockedWhileSaving isSaving={isSaving} style={styles.fields}>
            <CustomTextInput isRequired placeholder={t('watchlists.watchListName')} input={name} setInput={setName} />
            {children}
          </LockedWhileSaving>
        )}
        <View style={styles.button}>
          <FilledButton
            primary
            disabled={!name.trim() || !!unavailableState}
            isLoading={isSaving || isWaiting}
            title={upperFirst(buttonTitle)}
            onPress={() => void submit()}
          />
        </View>
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  form: {
    flexShrink: 1, // keeps the button above the keyboard
    gap: SPACING.l,
    height: BOTTOM_SHEET_BODY_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingVertical: SPACING.l,
  },
  fields: { gap: SPACING.l },
  button: { alignSelf: 'center', marginTop: 'auto', width: '50%' },
});
