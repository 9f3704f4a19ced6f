import { useT } from '@/hooks/useT';
import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { updateRankingsTournament } from '@/store/results/leaderboardsOperations';
import { selectLeaderboardsSelectedTournament } from '@/store/results/leaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet to select the leaderboard's tournament. */
export const LeaderboardsTournament = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectLeaderboardsSelectedTournament}
      onPressItem={(tournament) => dispatch(updateRankingsTournament(tournament))}
    />
  );
};
