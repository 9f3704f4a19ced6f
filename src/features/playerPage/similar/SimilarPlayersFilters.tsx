import { useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { MAX_AGE_SELECTABLE, MIN_FOOTBALL_AGE_SELECTABLE } from '@/constants/filters';
import { useWrite } from '@/hooks/useWrite';
import { getLeaguesWithAll } from '@/i18n/leagueOptions';
import { getAverageFilterOptions } from '@/i18n/playerPageOptions';
import { getAllPositionsSingular } from '@/i18n/positionOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainRoutes, ScreenProps } from '@/navigation/routeParameters';
import type { SimilarPlayersFiltersRecord } from '@/records/playerPage';
import {
  selectSimilarPlayersAge,
  selectSimilarPlayersAverageFilter,
  selectSimilarPlayersLeague,
  selectSimilarPlayersLeagueLabel,
  selectSimilarPlayersLoading,
  selectSimilarPlayersNumber,
  selectSimilarPlayersPosition,
} from '@/store/playerPage/selectors';
import { getSimilarPlayers, updateSimilarPlayersFilters } from '@/store/playerPage/similarPlayers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValueForSingleChoiceListWithAll } from '@/utils/filters';

/** Each choice searches anew. */
const useChange = (routeId: string) => {
  const dispatch = useAppDispatch();
  return (newFilters: Partial<SimilarPlayersFiltersRecord>) => {
    dispatch(updateSimilarPlayersFilters({ id: routeId, newFilters }));
    void dispatch(getSimilarPlayers({ routeId }));
  };
};

export const SimilarPlayersPositionSelector = ({ routeId }: { routeId: string }) => {
  const change = useChange(routeId);
  const position = useAppSelector((state) => selectSimilarPlayersPosition(state, routeId));
  return (
    <BottomSheetPositionFilter<string>
      multiChoice={false}
      positions={getAllPositionsSingular()}
      selectorFunction={(state) => selectSimilarPlayersPosition(state, routeId)}
      onPressItem={(pressed) => change({ position: getNewValueForSingleChoiceListWithAll(position, pressed) })}
    />
  );
};

/** How many games are compared. */
export const SimilarPlayersAverageFilterSelector = ({ routeId }: { routeId: string }) => {
  const write = useWrite();
  const change = useChange(routeId);
  return (
    <BottomSheetEmbeddedList
      label={write('filters.timeFrame')}
      items={getAverageFilterOptions()}
      selectedItemsSelector={(state) => selectSimilarPlayersAverageFilter(state, routeId)}
      onPressItem={(averageFilter) => change({ averageFilter })}
    />
  );
};

export const SimilarPlayersAgeSelector = ({ routeId }: { routeId: string }) => {
  const write = useWrite();
  const change = useChange(routeId);
  const age = useAppSelector((state) => selectSimilarPlayersAge(state, routeId));
  if (!age) return null;
  return (
    <BottomSheetRangeSlider
      title={write('filters.age')}
      min={MIN_FOOTBALL_AGE_SELECTABLE}
      max={MAX_AGE_SELECTABLE}
      minValue={age[0]}
      maxValue={Math.min(age[1], MAX_AGE_SELECTABLE)}
      onValueChanged={(lowest, highest) => change({ age: [lowest, highest] })}
    />
  );
};

export const SimilarPlayersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const { routeId = '' } = useRoute<RouteProp<MainRoutes, 'SimilarPlayersFilters'>>().params;
  const write = useWrite();
  return (
    <ScrollViewInDynamicList>
      <SimilarPlayersPositionSelector routeId={routeId} />
      <SubModalButton
        title={write('filters.league')}
        subtitleSelector={(state) => selectSimilarPlayersLeagueLabel(state, routeId)}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SimilarPlayersAverageFilterSelector routeId={routeId} />
      <SimilarPlayersAgeSelector routeId={routeId} />
    </ScrollViewInDynamicList>
  );
};

/** Who counts as similar to the page's player. */
export const SimilarPlayersFilters = ({ route }: ScreenProps<'SimilarPlayersFilters'>) => {
  const { routeId = '' } = route.params;
  const write = useWrite();
  const change = useChange(routeId);
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
      resultsSelector={(state) => selectSimilarPlayersNumber(state, routeId)}
      resultsLoadingSelector={(state) => selectSimilarPlayersLoading(state, routeId)}
      MainComponent={SimilarPlayersFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: write('filters.selectLeague'),
          items: getLeaguesWithAll(),
          selectorFunction: (state) => selectSimilarPlayersLeague(state, routeId),
          onPressItem: (league) => change({ league }),
        },
      ]}
    />
  );
};
