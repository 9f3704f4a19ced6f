import { useRoute, type RouteProp } from '@react-navigation/native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { MAX_AGE_SELECTABLE, MIN_FOOTBALL_AGE_SELECTABLE } from '@/constants/filters';
import { useT } from '@/hooks/useT';
import { getLeaguesWithAll } from '@/i18n/leagueOptions';
import { getAverageFilterOptions } from '@/i18n/playerPageOptions';
import { getAllPositionsSingular } from '@/i18n/positionOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { MainParamList, ScreenProps } from '@/navigation/routeParameters';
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

/** Returns a function that changes the filters and repeats the search. */
const useUpdateFilters = (routeId: string) => {
  const dispatch = useAppDispatch();
  return (newFilters: Partial<SimilarPlayersFiltersRecord>) => {
    dispatch(updateSimilarPlayersFilters({ id: routeId, newFilters }));
    void dispatch(getSimilarPlayers({ routeId }));
  };
};

export const SimilarPlayersPositionSelector = ({ routeId }: { routeId: string }) => {
  const updateFilters = useUpdateFilters(routeId);
  const position = useAppSelector((state) => selectSimilarPlayersPosition(state, routeId));
  return (
    <BottomSheetPositionFilter<string>
      multiChoice={false}
      positions={getAllPositionsSingular()}
      selectorFunction={(state) => selectSimilarPlayersPosition(state, routeId)}
      onPressItem={(pressedPosition) =>
        updateFilters({ position: getNewValueForSingleChoiceListWithAll(position, pressedPosition) })
      }
    />
  );
};

/** Selects the number of recent games that the comparison is based on. */
export const SimilarPlayersAverageFilterSelector = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const updateFilters = useUpdateFilters(routeId);
  return (
    <BottomSheetEmbeddedList
      label={t('filters.timeFrame')}
      items={getAverageFilterOptions()}
      selectedItemsSelector={(state) => selectSimilarPlayersAverageFilter(state, routeId)}
      onPressItem={(averageFilter) => updateFilters({ averageFilter })}
    />
  );
};

export const SimilarPlayersAgeSelector = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const updateFilters = useUpdateFilters(routeId);
  const ageRange = useAppSelector((state) => selectSimilarPlayersAge(state, routeId));
  if (!ageRange) return null;
  return (
    <BottomSheetRangeSlider
      title={t('filters.age')}
      min={MIN_FOOTBALL_AGE_SELECTABLE}
      max={MAX_AGE_SELECTABLE}
      minValue={ageRange[0]}
      maxValue={Math.min(ageRange[1], MAX_AGE_SELECTABLE)}
      onValueChanged={(lowest, highest) => updateFilters({ age: [lowest, highest] })}
    />
  );
};

export const SimilarPlayersFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const { routeId = '' } = useRoute<RouteProp<MainParamList, 'SimilarPlayersFilters'>>().params;
  const t = useT();
  return (
    <ScrollViewInDynamicList>
      <SimilarPlayersPositionSelector routeId={routeId} />
      <SubModalButton
        title={t('filters.league')}
        subtitleSelector={(state) => selectSimilarPlayersLeagueLabel(state, routeId)}
        onPress={() => openList({ listIndex: 0 })}
      />
      <SimilarPlayersAverageFilterSelector routeId={routeId} />
      <SimilarPlayersAgeSelector routeId={routeId} />
    </ScrollViewInDynamicList>
  );
};

/** Filters for the players that are similar to the page's player. */
export const SimilarPlayersFilters = ({ route }: ScreenProps<'SimilarPlayersFilters'>) => {
  const { routeId = '' } = route.params;
  const t = useT();
  const updateFilters = useUpdateFilters(routeId);
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      resultsSelector={(state) => selectSimilarPlayersNumber(state, routeId)}
      resultsLoadingSelector={(state) => selectSimilarPlayersLoading(state, routeId)}
      MainComponent={SimilarPlayersFiltersMainComponent}
      lists={[
        {
          id: 'leagues',
          title: t('filters.selectLeague'),
          items: getLeaguesWithAll(),
          selectorFunction: (state) => selectSimilarPlayersLeague(state, routeId),
          onPressItem: (league) => updateFilters({ league }),
        },
      ]}
    />
  );
};
