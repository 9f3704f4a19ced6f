import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { selectCurrentFootballDraftName } from '@/store/lineupBuilder/draftSelectors';
import { dropExportAnswers } from '@/store/lineupBuilder/exportLineups';
import { exportFailureRead, setRefetchCanExport } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectLastExportedBatch } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/buttonSizes';
import { ConfirmExportButtons } from './ConfirmExportButtons';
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
  const isRefused = useAppSelector((state) => selectLastExportedBatch(state)?.status === ExportLUBStatus.NotExported);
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
          subtitleSelector={selectCurrentFootballDraftName}
          closeBottomSheet={closeBottomSheet}
        />
      }
      foot={isRefused && <ConfirmExportButtons close={closeBottomSheet} />}
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <ExportLineupsBody isFollowing={!isClosing} close={closeBottomSheet} />
      </SheetScrollView>
    </BottomSheet>
  );
};
