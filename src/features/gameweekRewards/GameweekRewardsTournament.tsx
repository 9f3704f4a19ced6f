import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { updateGameweekCenterRewardsTournament } from '@/store/gameweekRewards/choices';
import {
  selectBoxesTournamentsForFilter,
  selectRewardsTournamentIdOfTab,
  selectTournamentsForFilter,
} from '@/store/gameweekRewards/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet that selects the tournament whose rewards are listed. */
export const GameweekRewardsTournament = ({ route }: ScreenProps<'GameweekRewardsTournament'>) => {
  const { tab } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const selectTournamentOptions =
    tab === GameweekCenterRewardsTabs.CARDS ? selectTournamentsForFilter : selectBoxesTournamentsForFilter;
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectTournamentOptions)}
      selectedItemSelector={(state) => selectRewardsTournamentIdOfTab(state, tab)}
      onPressItem={(id) => dispatch(updateGameweekCenterRewardsTournament(id, tab))}
    />
  );
};
