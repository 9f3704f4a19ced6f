import { FilterRow } from '@/components/filters/FilterRow';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { getPositions } from '@/features/gallery/getPositions';
import { useWrite } from '@/hooks/useWrite';
import { getRoasterPriceCardSortList } from '@/i18n/galleryOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  rosterPriceSheet,
  selectRoasterPriceLoading,
  selectRoasterPriceResultsNumber,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch } from '@/store/store';

const RoasterPriceFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const sheet = rosterPriceSheet(id);
  const { select, change } = sheet;
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(pressed) => dispatch(change.update({ sport: pressed }))}
      />
      <SubModalButton
        title={write('filters.sortOrder')}
        subtitleSelector={sheet.selectOrderLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <PositionFilter list={sheet} getPositions={getPositions} />
      <FilterRow list={sheet} name="leagues" open={() => openList({ listIndex: 1 })} />
      <ScarcityFilter list={sheet} />
    </ScrollViewInDynamicList>
  );
};

/** Which cards the roster's prices show, in which order. */
export const RoasterPriceFilters = ({ route }: ScreenProps<'RoasterPriceFilters'>) => {
  const { id = '' } = route.params;
  const sheet = rosterPriceSheet(id);
  const { select, change, list } = sheet;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { leagues } = useFilterLists(sheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('gallery.filters.cardsFilters')}
      MainComponent={RoasterPriceFiltersMainComponent}
      id={id}
      lists={[
        {
          id: 'sortOrder',
          title: write('filters.selectSortOrder'),
          items: getRoasterPriceCardSortList(),
          selectorFunction: select.order,
          onPressItem: (order) => dispatch(change.update({ order })),
        },
        leagues,
      ]}
      resultsSelector={(state) => selectRoasterPriceResultsNumber(state, id)}
      resultsLoadingSelector={(state) => selectRoasterPriceLoading(state, id)}
      onReset={() => dispatch(list.reset())}
    />
  );
};
