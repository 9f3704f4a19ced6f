import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import { updateManagersSelectedTournament } from '@/store/results/managersChoices';
import { selectManagersSelectedTournament } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Whether the managers are compared in their whole gameweek or in one tournament. */
export const ManagersTournament = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.managers.selectTournament'))}
      items={useAppSelector(selectGroupedGameweekTournamentsWithAll)}
      selectedItemSelector={selectManagersSelectedTournament}
      onPressItem={(tournament) => void dispatch(updateManagersSelectedTournament(tournament))}
      onClose={() => goBack('ManagersTournament')}
    />
  );
};
