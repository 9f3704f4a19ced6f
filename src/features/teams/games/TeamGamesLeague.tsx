import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { updatePastGamesFilters } from '@/store/teams/operations';
import { selectSelectedLeagueForPreviousGames, selectTeamLeaguesFilters } from '@/store/teams/selectors';

/** Narrows a team's past games to one of its competitions. */
export const TeamGamesLeague = ({ route }: ScreenProps<'TeamGamesLeague'>) => {
  const { teamId = '' } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={write('filters.selectLeague')}
      items={useAppSelector((state) => selectTeamLeaguesFilters(state, teamId))}
      selectedItemSelector={(state) => selectSelectedLeagueForPreviousGames(state, teamId)}
      onPressItem={(league) => dispatch(updatePastGamesFilters(teamId, { league }))}
    />
  );
};
