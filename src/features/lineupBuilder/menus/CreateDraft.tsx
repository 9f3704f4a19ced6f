import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetButtons } from '@/kit/sheets/SheetButtons';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { createDraft } from '@/store/lineupBuilder/draftOperations';
import { selectNumberOfDraftsForGameWeek } from '@/store/lineupBuilder/draftSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BOTTOM_SHEET_MAX_HEIGHT, FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/sizes';
import { DraftNameButtons, DraftNameField } from './DraftNameForm';

const SNAP_POINTS = [BOTTOM_SHEET_MAX_HEIGHT];

/** Bottom sheet for creating a draft. The default name contains the draft's number, such as "Draft 2". */
export const CreateDraft = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const draftNumber = useAppSelector(selectNumberOfDraftsForGameWeek) + 1;
  const placeholder = `${t('lineupBuilder.draft')} ${draftNumber}`;
  const [name, setName] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    customSnapPoints: SNAP_POINTS,
    backgroundColorRef: 'surfaceContainerHigh',
  });
  // If the request fails, the bottom sheet stays open and keeps the entered name.
  const submit = async () => {
    setIsSaving(true);
    const result = await dispatch(createDraft({ draftName: name || placeholder }));
    setIsSaving(false);
    if (createDraft.fulfilled.match(result)) closeBottomSheet();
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
      footer={
        <SheetButtons>
          <DraftNameButtons
            name={name}
            confirmTitle={t('lineupBuilder.addDraft')}
            isSaving={isSaving}
            confirm={() => void submit()}
            cancel={closeBottomSheet}
          />
        </SheetButtons>
      }
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <View style={styles.content}>
          <DraftNameField name={name} setName={setName} placeholder={placeholder} isSaving={isSaving} />
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ content: { padding: MAIN_CONTAINER_PADDING } });
