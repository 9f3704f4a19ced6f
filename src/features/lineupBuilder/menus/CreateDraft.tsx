import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { createDraft } from '@/store/lineupBuilder/draftOperations';
import { selectNumberOfDraftsForGameWeek } from '@/store/lineupBuilder/draftSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { DraftNameForm } from './DraftNameForm';

const SNAP_POINTS = [BOTTOM_SHEET_MAX_HEIGHT];

/** A new draft; without a name it is called by its number. */
export const CreateDraft = () => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const number = useAppSelector(selectNumberOfDraftsForGameWeek) + 1;
  const placeholder = `${write('lineupBuilder.draft')} ${number}`;
  const [name, setName] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    customSnapPoints: SNAP_POINTS,
    backgroundColorRef: 'surfaceContainerHigh',
  });
  // A refused draft leaves the sheet open, with what was typed.
  const create = async () => {
    setIsSaving(true);
    const end = await dispatch(createDraft({ draftName: name || placeholder }));
    setIsSaving(false);
    if (createDraft.fulfilled.match(end)) closeBottomSheet();
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={translate('lineupBuilder.addNewDraft')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <SheetScrollView>
        <View style={styles.content}>
          <DraftNameForm
            name={name}
            setName={setName}
            placeholder={placeholder}
            confirmTitle={write('lineupBuilder.addDraft')}
            isSaving={isSaving}
            confirm={() => void create()}
            cancel={closeBottomSheet}
          />
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { padding: MAIN_CONTAINER_PADDING } });
