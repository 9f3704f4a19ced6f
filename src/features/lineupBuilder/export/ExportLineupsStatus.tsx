import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { useTapShieldOnMount } from '@/kit/TapShield';
import type { ExportBatchRecord } from '@/records/lineupBuilder';
import { selectExportedDraftName, selectExportToConfirm } from '@/store/lineupBuilder/draftSelectors';
import { abortExportRequests, exportLineups } from '@/store/lineupBuilder/exportLineups';
import { exportFailureRead, setRefetchCanExport } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';
import { ExportLineupsBody } from './ExportLineupsBody';

/**
 * Aborts pending requests for the export's status when the bottom sheet closes, because their responses would reopen
 * it. Returns whether the bottom sheet is closing.
 */
const useCleanUpOnClose = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isClosing, setIsClosing] = useState(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        setIsClosing(true);
        dispatch(abortExportRequests());
        dispatch(setRefetchCanExport(true));
      }),
    [dispatch, navigation],
  );
  useEffect(() => () => void dispatch(exportFailureRead()), [dispatch]);
  return isClosing;
};

/**
 * Bottom sheet that shows the status of the last export. If some lineups are invalid, the user can export the others.
 */
export const ExportLineupsStatus = () => {
  const t = useT();
  const isClosing = useCleanUpOnClose();
  const exportToConfirm = useAppSelector(selectExportToConfirm);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={t('lineupBuilder.export.exportLineupsToVexalo')}
          subtitleSelector={selectExportedDraftName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      footer={exportToConfirm && <ConfirmExportButtons batch={exportToConfirm} close={closeBottomSheet} />}
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <ExportLineupsBody shouldPoll={!isClosing} close={closeBottomSheet} />
      </SheetScrollView>
    </BottomSheet>
  );
};

/** Asks whether to export only the valid lineups. */
const ConfirmExportButtons = ({ batch, close }: { batch: ExportBatchRecord; close: () => void }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  useTapShieldOnMount();
  const draft = { draftId: batch.draft, gameweekNumber: batch.gwNumber };
  return (
    <SheetButtons>
      <View style={styles.button}>
        <FilledButton secondary title={t('buttons.cancel')} onPress={close} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          title={t('lineupBuilder.export.exportAnyway')}
          onPress={() => void dispatch(exportLineups({ force: true, draft }))}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({
  button: { flex: 1 },
});
