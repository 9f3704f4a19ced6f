import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { editDraft } from '@/store/lineupBuilder/draftOperations';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { DraftNameButtons, DraftNameField } from './DraftNameForm';

export const EditDraftModal = ({ route: { params } }: ScreenProps<'EditDraftNameModal'>) => {
  const { draft } = params;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [name, setName] = useState(draft.draft_name ?? '');
  const [isSaving, setIsSaving] = useState(false);
  const close = () => goBack();
  // If the request fails, the bottom sheet stays open and keeps the entered name.
  const submit = async () => {
    setIsSaving(true);
    const result = await dispatch(editDraft({ draftName: name, draftUniqueId: draft.id }));
    setIsSaving(false);
    if (editDraft.fulfilled.match(result)) close();
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={translate('lineupBuilder.editName')} />
      <View style={styles.content}>
        <DraftNameField name={name} setName={setName} isSaving={isSaving} />
        <DraftNameButtons
          name={name}
          confirmTitle={t('lineupBuilder.saveDraft')}
          isSaving={isSaving}
          confirm={() => void submit()}
          cancel={close}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ content: { gap: SPACING.xxl, padding: MAIN_CONTAINER_PADDING } });
