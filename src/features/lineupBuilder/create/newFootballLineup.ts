import { openCardSelection } from '@/features/lineupBuilder/openLineup';
import type { ExtendedListOption } from '@/i18n/listItems';
import { t } from '@/i18n/translate';
import type {
  CompetitionTeamRecord,
  FootballDraftRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { selectGameweekOfDraft } from '@/store/lineupBuilder/draftSelectors';
import { newEmptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import type { AppThunk } from '@/store/store';

/** Creates a football lineup for a competition or one of its teams, and opens the card selection. */
export const openNewFootballLineup =
  (
    draft: FootballDraftRecord | undefined,
    competition: LineupBuilderCompetitionRecord,
    team?: CompetitionTeamRecord,
  ): AppThunk<void> =>
  (dispatch, getState) => {
    if (!draft) return;
    dispatch(
      newEmptyLineupCreated({
        competition,
        draftId: draft.draft_id,
        draftUniqueId: draft.id,
        gameweekLongId: selectGameweekOfDraft(getState(), draft.id)?.Id ?? '',
        ...(team
          ? {
              competitionId: team.competitionId,
              lineupTeamNumber: team.lineupTeamNumber,
              managerTeam: team.managerTeam,
              logoUrl: team.logoUrl,
            }
          : { competitionId: competition.id, logoUrl: competition.logoUrl }),
      }),
    );
    openCardSelection();
  };

/** Returns the user's teams in a competition. Teams that already have a lineup come first and are disabled. */
export const getTeamsAsListOptions = ({
  multiEntryTeams,
  isPromotionRelegation,
}: LineupBuilderCompetitionRecord): ExtendedListOption<string>[] => {
  const toOption = (team: CompetitionTeamRecord, disabled: boolean): ExtendedListOption<string> => ({
    name: team.name ?? '',
    value: team.competitionId,
    extraData: team,
    logoUrl: team.logoUrl,
    disabled,
    ...(isPromotionRelegation &&
      team.managerTeam && {
        secondaryLabel: `${t('lineupBuilder.division')} ${team.managerTeam.activeDivision ?? ''}`,
      }),
    ...(!disabled &&
      team.managerTeam?.notCreated && {
        tagProps: { neutral: true, icon: 'Error', label: t('lineupBuilder.notCreated') },
      }),
  });
  return [
    ...(multiEntryTeams?.used ?? []).map((team) => toOption(team, true)),
    ...(multiEntryTeams?.remaining ?? []).map((team) => toOption(team, false)),
  ];
};
