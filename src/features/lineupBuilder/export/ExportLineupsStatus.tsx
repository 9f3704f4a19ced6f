import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { useTimeToRead } from '@/kit/TapShield';
import type { ExportBatchRecord } from '@/records/lineupBuilder';
import { selectExportedDraftName, selectExportToConfirm } from '@/store/lineupBuilder/draftSelectors';
import { dropExportAnswers, exportLineups } from '@/store/lineupBuilder/exportLineups';
import { exportFailureRead, setRefetchCanExport } from '@/store/lineupBuilder/lineupBuilderSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';
import { ExportLineupsBody } from './ExportLineupsBody';

/** Gives whether the sheet is on its way out. An answer that came then would open it again. */
const useEnd = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isClosing, setIsClosing] = useState(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        setIsClosing(true);
        dispatch(dropExportAnswers());
        dispatch(setRefetchCanExport(true));
      }),
    [dispatch, navigation],
  );
  useEffect(() => () => void dispatch(exportFailureRead()), [dispatch]);
  return isClosing;
};

/** Follows the last export to its end. */
export const ExportLineupsStatus = () => {
  const write = useWrite();
  const isClosing = useEnd();
  const toConfirm = useAppSelector(selectExportToConfirm);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={write('lineupBuilder.export.exportLineupsToVexalo')}
          subtitleSelector={selectExportedDraftName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      foot={toConfirm && <ConfirmExportButtons batch={toConfirm} close={closeBottomSheet} />}
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <ExportLineupsBody isFollowing={!isClosing} close={closeBottomSheet} />
      </SheetScrollView>
    </BottomSheet>
  );
};

/** Whether to export the lineups that are valid. */
const ConfirmExportButtons = ({ batch, close }: { batch: ExportBatchRecord; close: () => void }) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  useTimeToRead();
  const draft = { draftId: batch.draft, gameweekNumber: batch.gwNumber };
  return (
    <SheetButtons>
      <View style={styles.button}>
        <FilledButton secondary title={write('buttons.cancel')} onPress={close} />
      </View>
      <View style={styles.button}>
        <FilledButton
          primary
          title={write('lineupBuilder.export.exportAnyway')}
          onPress={() => void dispatch(exportLineups({ force: true, draft }))}
        />
      </View>
    </SheetButtons>
  );
};

const styles = StyleSheet.create({
  button: { flex: 1 },
});
