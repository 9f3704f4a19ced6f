import { RARITIES_ORDER } from '@/constants/scarcities';
import { openSelection } from '@/features/lineupBuilder/openLineup';
import { useLeaveWithGameweek } from '@/features/lineupBuilder/useLeaveWithGameweek';
import { useWrite } from '@/hooks/useWrite';
import type { ExtendedListOption } from '@/i18n/listItems';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { DraftCompetitionRecord } from '@/records/lineupBuilder';
import { requestOf } from '@/store/answer';
import { selectLineupBuilderDraftById, selectLineupBuilderHasFailed } from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { emptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import { selectAvailableCompetitionsInDraftAsOptions } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { compareTexts } from '@/utils/sorting';

type Option = ExtendedListOption<DraftCompetitionRecord>;
const placeOf = ({ value }: Option) =>
  value?.division_rarity_type ? RARITIES_ORDER.indexOf(value.division_rarity_type) : -1;
const byRarity = (a: Option, b: Option) => placeOf(a) - placeOf(b) || compareTexts(a.name, b.name);

/** The divisions that a basketball or baseball draft has no lineup in. */
export const CreateLineup = ({ route: { params } }: ScreenProps<'CreateLineup'>) => {
  const { draftId = '', draftUniqueId = '' } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  useLeaveWithGameweek();
  const options = useAppSelector((state) => selectAvailableCompetitionsInDraftAsOptions(state, draftUniqueId));
  const draft = useAppSelector((state) => selectLineupBuilderDraftById(state, draftUniqueId));
  // A new draft is there before its divisions.
  const unknown = useAppSelector(selectLineupBuilderHasFailed) ? 'failed' : 'awaited';
  const answer = draft?.Competitions === undefined ? unknown : 'given';
  const begin = (competition: DraftCompetitionRecord) => {
    dispatch(emptyLineupCreated({ competition, draftId, draftUniqueId }));
    openSelection();
  };
  return (
    <BottomSheetListSelectorInModal
      title={write('lineupBuilder.addLineup')}
      items={[...options].sort(byRarity)}
      onPressItem={begin}
      request={requestOf(answer, () => dispatch(refreshDrafts()), options)}
    />
  );
};
