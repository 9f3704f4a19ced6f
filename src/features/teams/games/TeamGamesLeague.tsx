import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updatePastGamesFilters } from '@/store/teams/operations';
import { selectSelectedLeagueForPreviousGames, selectTeamLeaguesFilters } from '@/store/teams/selectors';

/** Filters a team's past games by competition. */
export const TeamGamesLeague = ({ route }: ScreenProps<'TeamGamesLeague'>) => {
  const { teamId = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('filters.selectLeague')}
      items={useAppSelector((state) => selectTeamLeaguesFilters(state, teamId))}
      selectedItemSelector={(state) => selectSelectedLeagueForPreviousGames(state, teamId)}
      onPressItem={(league) => dispatch(updatePastGamesFilters(teamId, { league }))}
    />
  );
};
