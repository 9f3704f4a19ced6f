import { openSelection } from '@/features/lineupBuilder/openLineup';
import type { ExtendedListOption } from '@/i18n/listItems';
import { write } from '@/i18n/translate';
import type {
  CompetitionTeamRecord,
  FootballDraftRecord,
  LineupBuilderCompetitionRecord,
} from '@/records/lineupBuilder';
import { selectGameweekOfDraft } from '@/store/lineupBuilder/draftSelectors';
import { newEmptyLineupCreated } from '@/store/lineupBuilder/operationTypes';
import type { PlainOperation } from '@/store/store';

/** Begins a football lineup, for one of the manager's teams or for the competition itself, and leads to its cards. */
export const beginFootballLineup =
  (
    draft: FootballDraftRecord | undefined,
    competition: LineupBuilderCompetitionRecord,
    team?: CompetitionTeamRecord,
  ): PlainOperation<void> =>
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
    openSelection();
  };

/** The manager's teams in a competition. Those that have a lineup come first, and cannot be chosen. */
export const getTeamsAsListOptions = ({
  multiEntryTeams,
  isPromotionRelegation,
}: LineupBuilderCompetitionRecord): ExtendedListOption<string>[] => {
  const optionOf = (team: CompetitionTeamRecord, disabled: boolean): ExtendedListOption<string> => ({
    name: team.name ?? '',
    value: team.competitionId,
    extraData: team,
    logoUrl: team.logoUrl,
    disabled,
    ...(isPromotionRelegation &&
      team.managerTeam && {
        secondaryLabel: `${write('lineupBuilder.division')} ${team.managerTeam.activeDivision ?? ''}`,
      }),
    ...(!disabled &&
      team.managerTeam?.notCreated && {
        tagProps: { neutral: true, icon: 'Error', label: write('lineupBuilder.notCreated') },
      }),
  });
  return [
    ...(multiEntryTeams?.used ?? []).map((team) => optionOf(team, true)),
    ...(multiEntryTeams?.remaining ?? []).map((team) => optionOf(team, false)),
  ];
};
