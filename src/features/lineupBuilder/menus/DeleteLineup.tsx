import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { ConfirmDialogSheet } from '@/kit/sheets/ConfirmDialogSheet';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigateInTab } from '@/platform/navigation';
import { deleteFootballLineup, deleteLineup } from '@/store/lineupBuilder/lineupOperations';
import { useAppDispatch } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';
import { upperFirst } from '@/utils/upperFirst';

export const DeleteLineup = ({ route: { params } }: ScreenProps<'DeleteLineupModal'>) => {
  const { lineup, navigateHome = false } = params;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isFootball = isFootballLineup(lineup);
  const name = (isFootball ? lineup.competitionFullName : lineup.competition.display_name) ?? '';
  return (
    <ConfirmDialogSheet
      title={upperFirst(translate('lineupBuilder.menu.deleteLineup'))}
      explanation={upperFirst(translate('lineupBuilder.menu.confirmDeletion', { name }))}
      actionButtonTitle={upperFirst(translate('buttons.delete'))}
      action={() => void dispatch(isFootball ? deleteFootballLineup({ lineup }) : deleteLineup({ lineup }))}
      closeModal={() =>
        navigateHome ? navigateInTab('LineupBuilderNavigator', 'LineupBuilder', undefined) : goBack('DeleteLineupModal')
      }
    />
  );
};
