import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateImpactPlayerTournament } from '@/store/analysis/choices';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const ImpactPlayersTournament = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectImpactPlayersSelectedTournamentShortId}
      onPressItem={(shortId) => dispatch(updateImpactPlayerTournament(shortId))}
    />
  );
};
