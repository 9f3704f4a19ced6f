import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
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

/** Sends the form. What the server refuses stays, to be sent again. */
export const CreatePriceAlertFloatingButtons = ({
  playerId,
  alertConfigId,
  isEditMode,
  isSaving,
  setIsSaving,
  closeModal,
}: CreatePriceAlertFloatingButtonsProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isValid = useAppSelector(selectCreatePriceAlertFormIsValid);
  const save = async () => {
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
        <FilledButton secondary title={write('buttons.cancel')} onPress={closeModal} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          disabled={!isValid}
          isLoading={isSaving}
          title={write(isEditMode ? 'buttons.edit' : 'buttons.create')}
          onPress={() => void save()}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({ button: { flex: 1 } });
