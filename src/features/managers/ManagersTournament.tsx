import { useT } from '@/hooks/useT';
import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournamentsWithAll } from '@/store/gameweeks/tournamentSelectors';
import { updateManagersSelectedTournament } from '@/store/results/managersChoices';
import { selectManagersSelectedTournament } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet for selecting whether managers are compared in the whole gameweek or in one tournament. */
export const ManagersTournament = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournamentsWithAll)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectManagersSelectedTournament}
      onPressItem={(tournamentId) => void dispatch(updateManagersSelectedTournament(tournamentId))}
    />
  );
};
