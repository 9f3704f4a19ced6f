import { useLeaveWithGameweek } from '@/features/lineupBuilder/useLeaveWithGameweek';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigateInTab } from '@/platform/navigation';
import { deleteFootballLineup, deleteLineup } from '@/store/lineupBuilder/lineupOperations';
import { useAppDispatch } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

export const DeleteLineup = ({ route: { params } }: ScreenProps<'DeleteLineupModal'>) => {
  const { lineup, navigateHome = false } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  // From its summary, the lineup itself stays in sight.
  useLeaveWithGameweek(!navigateHome);
  const isFootball = isFootballLineup(lineup);
  const name = (isFootball ? lineup.competitionFullName : lineup.competition.display_name) ?? '';
  return (
    <ConfirmDialogSheet
      title={write('lineupBuilder.menu.deleteLineup')}
      explanation={write('lineupBuilder.menu.confirmDeletion', { name })}
      actionButtonTitle={write('buttons.delete')}
      action={() => {
        void dispatch(isFootball ? deleteFootballLineup({ lineup }) : deleteLineup({ lineup }));
        if (navigateHome) navigateInTab('LineupBuilderNavigator', 'LineupBuilder', undefined);
      }}
      closeModal={() => goBack()}
    />
  );
};
