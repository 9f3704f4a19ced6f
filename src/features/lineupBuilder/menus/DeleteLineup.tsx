import { useCloseWhenGameweekChanges } from '@/features/lineupBuilder/useCloseWhenGameweekChanges';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigateInTab } from '@/platform/navigation';
import { deleteFootballLineup, deleteLineup } from '@/store/lineupBuilder/lineupOperations';
import { useAppDispatch } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

export const DeleteLineup = ({ route: { params } }: ScreenProps<'DeleteLineupModal'>) => {
  const { lineup, navigateHome = false } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // Closes the dialog if the gameweek changes, unless it was opened from the lineup's summary, which still shows this
  // lineup.
  useCloseWhenGameweekChanges(!navigateHome);
  const isFootball = isFootballLineup(lineup);
  const competitionName = (isFootball ? lineup.competitionFullName : lineup.competition.display_name) ?? '';
  return (
    <ConfirmDialogSheet
      title={t('lineupBuilder.menu.deleteLineup')}
      explanation={t('lineupBuilder.menu.confirmDeletion', { name: competitionName })}
      actionButtonTitle={t('buttons.delete')}
      action={() => {
        void dispatch(isFootball ? deleteFootballLineup({ lineup }) : deleteLineup({ lineup }));
        if (navigateHome) navigateInTab('LineupBuilderNavigator', 'LineupBuilder', undefined);
      }}
      closeModal={() => goBack()}
    />
  );
};
