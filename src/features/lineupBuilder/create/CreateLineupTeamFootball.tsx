import { useCloseWhen } from '@/hooks/useCloseWhen';
import { useGoBack } from '@/hooks/useGoBack';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { CompetitionTeamRecord } from '@/records/lineupBuilder';
import { selectCurrentFootballDraft, selectLineupBuilderDraftCompetitions } from '@/store/lineupBuilder/draftSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { openNewFootballLineup, getTeamsAsListOptions } from './newFootballLineup';

/** Bottom sheet with the user's teams in a competition. Selecting a team creates a lineup for it. */
export const CreateLineupTeamFootball = ({ route: { params } }: ScreenProps<'CreateLineupTeamFootball'>) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { allCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const competition = allCompetitions.find(({ id }) => id === params.selectedCompetitionId);
  const close = () => goBack();
  useCloseWhen(!competition); // After the gameweek changes, the competition no longer exists.
  if (!competition) return null;
  return (
    <BottomSheetListSelectorInModal
      title={competition.shortName ?? ''}
      items={getTeamsAsListOptions(competition)}
      onPressItem={(_, _isSelected, team) =>
        dispatch(openNewFootballLineup(draft, competition, team as CompetitionTeamRecord))
      }
      onClose={close}
    />
  );
};
