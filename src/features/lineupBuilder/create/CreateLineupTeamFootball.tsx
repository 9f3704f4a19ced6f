import { useGoBack } from '@/hooks/useGoBack';
import { useLeave } from '@/hooks/useLeave';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { CompetitionTeamRecord } from '@/records/lineupBuilder';
import { selectCurrentFootballDraft, selectLineupBuilderDraftCompetitions } from '@/store/lineupBuilder/draftSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { beginFootballLineup, getTeamsAsListOptions } from './beginLineup';

/** The manager's teams in a competition: for one of them he begins a lineup. */
export const CreateLineupTeamFootball = ({ route: { params } }: ScreenProps<'CreateLineupTeamFootball'>) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { knownCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const competition = knownCompetitions.find(({ id }) => id === params.selectedCompetitionId);
  const close = () => goBack();
  useLeave(!competition); // the next gameweek has others
  if (!competition) return null;
  return (
    <BottomSheetListSelectorInModal
      title={competition.shortName ?? ''}
      items={getTeamsAsListOptions(competition)}
      onPressItem={(_, _isSelected, team) =>
        dispatch(beginFootballLineup(draft, competition, team as CompetitionTeamRecord))
      }
      onClose={close}
    />
  );
};
