import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { LockedWhileSaving } from '@/kit/sheets/LockedWhileSaving';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { createPreset, updatePresetsData } from '@/store/market/presets';
import { selectCurrentPresetName } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

const MAX_PRESET_NAME_LENGTH = 80;

/** Sheet for saving the current auction or offer filters as a preset. */
export const CreatePreset = ({ route }: ScreenProps<'CreatePresetModal'>) => {
  const { forAuctions = false } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const goBack = useGoBack();
  const currentName = useAppSelector((state) => selectCurrentPresetName(state, forAuctions));
  const [name, setName] = useState(currentName);
  const [isSaving, setIsSaving] = useState(false);

  const close = () => goBack();
  const savePreset = async () => {
    setIsSaving(true);
    const result = await dispatch(createPreset({ forAuctions, presetName: name }));
    if (createPreset.fulfilled.match(result)) {
      dispatch(updatePresetsData(true));
      close();
    }
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={t('market.savePreset')} closeBottomSheet={close} />
      <View style={styles.content}>
        <LockedWhileSaving isSaving={isSaving}>
          <CustomTextInput
            isRequired
            input={name}
            setInput={setName}
            maxLength={MAX_PRESET_NAME_LENGTH}
            placeholder={t('market.newPreset')}
          />
        </LockedWhileSaving>
        <FilledButton
          primary
          title={t('buttons.save')}
          disabled={!name.trim() || name.length > MAX_PRESET_NAME_LENGTH}
          isLoading={isSaving}
          onPress={() => void savePreset()}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.m, padding: MAIN_CONTAINER_PADDING } });
