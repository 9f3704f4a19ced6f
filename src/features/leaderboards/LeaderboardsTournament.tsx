import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { updateRankingsTournament } from '@/store/results/leaderboardsOperations';
import { selectLeaderboardsSelectedTournament } from '@/store/results/leaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The tournament that is ranked. */
export const LeaderboardsTournament = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectLeaderboardsSelectedTournament}
      onPressItem={(tournament) => dispatch(updateRankingsTournament(tournament))}
    />
  );
};
