import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import { updateManagersSelectedTournament } from '@/store/results/managersChoices';
import { selectManagersSelectedTournament } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whether the managers are compared in their whole gameweek or in one tournament. */
export const ManagersTournament = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournamentsWithAll)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectManagersSelectedTournament}
      onPressItem={(tournament) => void dispatch(updateManagersSelectedTournament(tournament))}
    />
  );
};
