import { useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { useT } from '@/hooks/useT';
import { getGamesLocationForFilters, getInGameStatuses } from '@/i18n/playerPageOptions';
import { getFootballPositions } from '@/i18n/positionOptions';
import type { TextKey } from '@/i18n/translate';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainParamList, ScreenProps } from '@/navigation/routeParameters';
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

type PageSelector<Value> = (state: RootState, routeId: string) => Value;
const bindRouteId =
  <Value,>(select: PageSelector<Value>, routeId: string) =>
  (state: RootState) =>
    select(state, routeId);

const VX5ScoreFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const { id = '' } = useRoute<RouteProp<MainParamList, 'VX5ScoreFilters'>>().params;
  const t = useT();
  const dispatch = useAppDispatch();
  const statuses = useAppSelector((state) => selectVX5ScoresInGameStatuses(state, id));
  const updateFilters = (filters: Partial<VX5ScoreFiltersRecord>) => void dispatch(updateVX5ScoresFilters(id, filters));
  const renderListButton = (listIndex: number, title: TextKey, select: PageSelector<string>) => (
    <SubModalButton
      title={t(title)}
      subtitleSelector={bindRouteId(select, id)}
      onPress={() => openList({ listIndex, snapIndex: 0 })}
    />
  );
  return (
    <ScrollViewInDynamicList>
      {renderListButton(0, 'filters.teams', selectVX5ScoresSelectedTeamLabel)}
      {renderListButton(1, 'competitions.competitions', selectVX5ScoresSelectedCompetitionName)}
      <SegmentedButton
        data={getGamesLocationForFilters()}
        selector={bindRouteId(selectVX5GameLocationFilter, id)}
        onPressItem={(gameLocation) => updateFilters({ gameLocation })}
      />
      <BottomSheetPositionFilter
        positions={getFootballPositions()}
        multiChoice={false}
        selectorFunction={bindRouteId(selectVX5ScoresPosition, id)}
        onPressItem={(position) => updateFilters({ position })}
      />
      {renderListButton(2, 'fieldPositions.fieldPositions', selectVX5ScoresSelectedFieldPositionLabel)}
      <BottomSheetEmbeddedList
        multiChoice
        label={t('filters.inGameStatus')}
        items={getInGameStatuses()}
        selectedItemsSelector={bindRouteId(selectVX5ScoresInGameStatuses, id)}
        onPressItem={(status) => updateFilters({ inGameStatuses: getNewValuesOnPressItem(statuses, status) })}
      />
    </ScrollViewInDynamicList>
  );
};

/**
 * Filters for a football player's games, and the position that the scores are calculated for. Changes apply
 * immediately.
 */
export const VX5ScoreFilters = ({ route }: ScreenProps<'VX5ScoreFilters'>) => {
  const id = route.params?.id ?? '';
  const t = useT();
  const dispatch = useAppDispatch();
  const fieldPositions = useAppSelector(bindRouteId(selectVX5ScoresFieldPositions, id));
  // The options of all three lists arrive with the scores. `fieldPositions` shows whether they have loaded, because
  // every player with scores has field positions.
  const optionsRequest = {
    currentData: fieldPositions,
    isFetching: useAppSelector(bindRouteId(selectVX5ScoreLoading, id)) ?? false,
    isError: !useAppSelector(bindRouteId(selectVX5ScoreDetailedStats, id)),
    refetch: () => dispatch(getPlayerStatsScores({ routeId: id })),
  };
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={VX5ScoreFiltersMainComponent}
      lists={[
        {
          id: 'playerTeams',
          title: t('filters.selectTeam'),
          items: useAppSelector(bindRouteId(selectVX5ScoresTeams, id)),
          selectorFunction: bindRouteId(selectVX5ScoresSelectedTeam, id),
          onPressItem: (team) => void dispatch(updateVX5ScoresTeam(id, team)),
          request: optionsRequest,
        },
        {
          id: 'competitions',
          title: t('competitions.competitions'),
          items: useAppSelector(bindRouteId(selectVX5ScoresCompetitions, id)),
          selectorFunction: bindRouteId(selectVX5ScoresSelectedCompetition, id),
          onPressItem: (competition) => void dispatch(updateVX5ScoresCompetition(id, competition)),
          request: optionsRequest,
        },
        {
          id: 'fieldPositions',
          title: t('fieldPositions.select'),
          items: fieldPositions,
          selectorFunction: bindRouteId(selectVX5ScoresSelectedFieldPosition, id),
          onPressItem: (position) => void dispatch(updateVX5ScoresFieldPosition(id, position)),
          request: optionsRequest,
        },
      ]}
    />
  );
};
