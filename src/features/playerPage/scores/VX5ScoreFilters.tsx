import { useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { useWrite } from '@/hooks/useWrite';
import { getGamesLocationForFilters, getInGameStatuses } from '@/i18n/playerPageOptions';
import { getFootballPositions } from '@/i18n/positionOptions';
import type { TextKey } from '@/i18n/translate';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainRoutes, ScreenProps } from '@/navigation/routeParameters';
import type { VX5ScoreFiltersRecord } from '@/records/playerPage';
import {
  getPlayerStatsScores,
  updateVX5ScoresCompetition,
  updateVX5ScoresFieldPosition,
  updateVX5ScoresFilters,
  updateVX5ScoresTeam,
} from '@/store/playerPage/scores';
import {
  selectVX5GameLocationFilter,
  selectVX5ScoreDetailedStats,
  selectVX5ScoreLoading,
  selectVX5ScoresCompetitions,
  selectVX5ScoresFieldPositions,
  selectVX5ScoresInGameStatuses,
  selectVX5ScoresPosition,
  selectVX5ScoresSelectedCompetition,
  selectVX5ScoresSelectedCompetitionName,
  selectVX5ScoresSelectedFieldPosition,
  selectVX5ScoresSelectedFieldPositionLabel,
  selectVX5ScoresSelectedTeam,
  selectVX5ScoresSelectedTeamLabel,
  selectVX5ScoresTeams,
} from '@/store/playerPage/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

type Select<Value> = (state: RootState, routeId: string) => Value;
const of =
  <Value,>(select: Select<Value>, routeId: string) =>
  (state: RootState) =>
    select(state, routeId);

const VX5ScoreFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const { id = '' } = useRoute<RouteProp<MainRoutes, 'VX5ScoreFilters'>>().params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const statuses = useAppSelector((state) => selectVX5ScoresInGameStatuses(state, id));
  const change = (filters: Partial<VX5ScoreFiltersRecord>) => void dispatch(updateVX5ScoresFilters(id, filters));
  const list = (listIndex: number, title: TextKey, select: Select<string>) => (
    <SubModalButton
      title={write(title)}
      subtitleSelector={of(select, id)}
      onPress={() => openList({ listIndex, snapIndex: 0 })}
    />
  );
  return (
    <ScrollViewInDynamicList>
      {list(0, 'filters.teams', selectVX5ScoresSelectedTeamLabel)}
      {list(1, 'competitions.competitions', selectVX5ScoresSelectedCompetitionName)}
      <SegmentedButton
        data={getGamesLocationForFilters()}
        selector={of(selectVX5GameLocationFilter, id)}
        onPressItem={(gameLocation) => change({ gameLocation })}
      />
      <BottomSheetPositionFilter
        positions={getFootballPositions()}
        multiChoice={false}
        selectorFunction={of(selectVX5ScoresPosition, id)}
        onPressItem={(position) => change({ position })}
      />
      {list(2, 'fieldPositions.fieldPositions', selectVX5ScoresSelectedFieldPositionLabel)}
      <BottomSheetEmbeddedList
        multiChoice
        label={write('filters.inGameStatus')}
        items={getInGameStatuses()}
        selectedItemsSelector={of(selectVX5ScoresInGameStatuses, id)}
        onPressItem={(status) => change({ inGameStatuses: getNewValuesOnPressItem(statuses, status) })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Which of a football player's games are shown, and for which position. The page behind follows each press. */
export const VX5ScoreFilters = ({ route }: ScreenProps<'VX5ScoreFilters'>) => {
  const id = route.params?.id ?? '';
  const write = useWrite();
  const dispatch = useAppDispatch();
  const fieldPositions = useAppSelector(of(selectVX5ScoresFieldPositions, id));
  // The lists are told with the scores: whoever has any stood somewhere.
  const request = {
    currentData: fieldPositions,
    isFetching: useAppSelector(of(selectVX5ScoreLoading, id)) ?? false,
    isError: !useAppSelector(of(selectVX5ScoreDetailedStats, id)),
    refetch: () => dispatch(getPlayerStatsScores({ routeId: id })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}

      MainComponent={VX5ScoreFiltersMainComponent}
      lists={[
        {
          id: 'playerTeams',
          title: write('filters.selectTeam'),
          items: useAppSelector(of(selectVX5ScoresTeams, id)),
          selectorFunction: of(selectVX5ScoresSelectedTeam, id),
          onPressItem: (team) => void dispatch(updateVX5ScoresTeam(id, team)),
          request,
        },
        {
          id: 'competitions',
          title: write('competitions.competitions'),
          items: useAppSelector(of(selectVX5ScoresCompetitions, id)),
          selectorFunction: of(selectVX5ScoresSelectedCompetition, id),
          onPressItem: (competition) => void dispatch(updateVX5ScoresCompetition(id, competition)),
          request,
        },
        {
          id: 'fieldPositions',
          title: write('fieldPositions.select'),
          items: fieldPositions,
          selectorFunction: of(selectVX5ScoresSelectedFieldPosition, id),
          onPressItem: (position) => void dispatch(updateVX5ScoresFieldPosition(id, position)),
          request,
        },
      ]}
    />
  );
};
