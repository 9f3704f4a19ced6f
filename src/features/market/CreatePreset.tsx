import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { createPreset, updatePresetsData } from '@/store/market/presets';
import { selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

const MAX_LENGTH = 80;

/** Saves the filters of a list under a name. */
export const CreatePreset = ({ route }: ScreenProps<'CreatePresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  const applied = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const [name, setName] = useState(applied);
  const [isSaving, setIsSaving] = useState(false);

  const close = () => goBack('CreatePresetModal');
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
      <BottomSheetHeader
        displayDragIndicator
        title={upperFirst(translate('market.savePreset'))}
        closeBottomSheet={close}
      />
      <View style={styles.content}>
        <CustomTextInput
          isRequired
          input={name}
          setInput={setName}
          maxLength={MAX_LENGTH}
          placeholder={upperFirst(translate('market.newPreset'))}
        />
        <FilledButton
          primary
          title={upperFirst(translate('buttons.save'))}
          disabled={!name.trim() || name.length > MAX_LENGTH}
          isLoadingSelector={() => isSaving}
          onPress={() => void save()}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING } });
