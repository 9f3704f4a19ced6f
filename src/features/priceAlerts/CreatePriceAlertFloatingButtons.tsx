import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { selectCreatePriceAlertFormIsValid } from '@/store/priceAlerts/formSelectors';
import { getAllPriceAlerts } from '@/store/priceAlerts/list';
import { createPriceAlert, editPriceAlert } from '@/store/priceAlerts/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface CreatePriceAlertFloatingButtonsProps {
  playerId: string;
  alertConfigId: string;
  isEditMode: boolean;
  isSaving: boolean;
  setIsSaving: (isSaving: boolean) => void;
  closeModal: () => void;
}

/**
 * Cancel and save buttons of the price alert form. If saving fails, the form stays open so that the user can try again.
 */
export const CreatePriceAlertFloatingButtons = ({
  playerId,
  alertConfigId,
  isEditMode,
  isSaving,
  setIsSaving,
  closeModal,
}: CreatePriceAlertFloatingButtonsProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const isFormValid = useAppSelector(selectCreatePriceAlertFormIsValid);
  const savePriceAlert = async () => {
    setIsSaving(true);
    const { meta } = isEditMode
      ? await dispatch(editPriceAlert({ alertConfigId, playerId }))
      : await dispatch(createPriceAlert({ playerId }));
    setIsSaving(false);
    if (meta.requestStatus === 'rejected') return;
    closeModal();
    void dispatch(getAllPriceAlerts({}));
  };
  return (
    <SheetButtons>
      <View style={styles.button}>
        <FilledButton secondary title={t('buttons.cancel')} onPress={closeModal} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          disabled={!isFormValid}
          isLoading={isSaving}
          title={t(isEditMode ? 'buttons.edit' : 'buttons.create')}
          onPress={() => void savePriceAlert()}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({ button: { flex: 1 } });
