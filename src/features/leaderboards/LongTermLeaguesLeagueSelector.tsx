import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedLeague } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguesOptions,
  selectLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** One of the month's leagues. */
export const LongTermLeaguesLeagueSelector = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectLongTermLeaderboardsLeaguesOptions)}
      selectedItemSelector={selectLongTermLeaderboardsSelectedLeagueId}
      onPressItem={(id) => dispatch(updateLongTermLeaderboardsSelectedLeague(id))}
    />
  );
};
