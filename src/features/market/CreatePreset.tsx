import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SavedFields } from '@/kit/sheets/SavedFields';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { createPreset, updatePresetsData } from '@/store/market/presets';
import { selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

const MAX_LENGTH = 80;

/** Saves the filters of a list under a name. */
export const CreatePreset = ({ route }: ScreenProps<'CreatePresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const goBack = useGoBack();
  const applied = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const [name, setName] = useState(applied);
  const [isSaving, setIsSaving] = useState(false);

  const close = () => goBack();
  const save = async () => {
    setIsSaving(true);
    const end = await dispatch(createPreset({ forAuctions, presetName: name }));
    if (createPreset.fulfilled.match(end)) {
      dispatch(updatePresetsData(true));
      close();
    }
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={write('market.savePreset')} closeBottomSheet={close} />
      <View style={styles.content}>
        <SavedFields isSaving={isSaving}>
          <CustomTextInput
            isRequired
            input={name}
            setInput={setName}
            maxLength={MAX_LENGTH}
            placeholder={write('market.newPreset')}
          />
        </SavedFields>
        <FilledButton
          primary
          title={write('buttons.save')}
          disabled={!name.trim() || name.length > MAX_LENGTH}
          isLoading={isSaving}
          onPress={() => void save()}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING } });
