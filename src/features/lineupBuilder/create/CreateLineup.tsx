import { RARITIES_ORDER } from '@/constants/scarcities';
import { openCardSelection } from '@/features/lineupBuilder/openLineup';
import { useCloseWhenGameweekChanges } from '@/features/lineupBuilder/useCloseWhenGameweekChanges';
import { useT } from '@/hooks/useT';
import type { ExtendedListOption } from '@/i18n/listItems';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { DraftCompetitionRecord } from '@/records/lineupBuilder';
import { selectLineupBuilderDraftById, selectHasLineupBuilderFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { emptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import { selectAvailableCompetitionsInDraftAsOptions } from '@/store/lineupBuilder/selectedLineup';
import { toRequestState } from '@/store/requestStatus';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { compareTexts } from '@/utils/sorting';

type DivisionOption = ExtendedListOption<DraftCompetitionRecord>;
const getRarityIndex = ({ value }: DivisionOption) =>
  value?.division_rarity_type ? RARITIES_ORDER.indexOf(value.division_rarity_type) : -1;
const compareByRarity = (a: DivisionOption, b: DivisionOption) =>
  getRarityIndex(a) - getRarityIndex(b) || compareTexts(a.name, b.name);

/**
 * Bottom sheet to add a lineup to a basketball or baseball draft. Lists the divisions in which the draft has no lineup
 * yet.
 */
export const CreateLineup = ({ route: { params } }: ScreenProps<'CreateLineup'>) => {
  const { draftId = '', draftUniqueId = '' } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  useCloseWhenGameweekChanges();
  const options = useAppSelector((state) => selectAvailableCompetitionsInDraftAsOptions(state, draftUniqueId));
  const draft = useAppSelector((state) => selectLineupBuilderDraftById(state, draftUniqueId));
  // A new draft has no `Competitions` until its divisions have loaded.
  const statusUntilLoaded = useAppSelector(selectHasLineupBuilderFailed) ? 'failed' : 'pending';
  const status = draft?.Competitions === undefined ? statusUntilLoaded : 'succeeded';
  const createLineup = (competition: DraftCompetitionRecord) => {
    dispatch(emptyLineupCreated({ competition, draftId, draftUniqueId }));
    openCardSelection();
  };
  return (
    <BottomSheetListSelectorInModal
      title={t('lineupBuilder.addLineup')}
      items={[...options].sort(compareByRarity)}
      onPressItem={createLineup}
      request={toRequestState(status, () => dispatch(refreshDrafts()), options)}
    />
  );
};
