import { FilterRow } from '@/components/filters/FilterRow';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { getPositionOptions } from '@/features/gallery/getPositionOptions';
import { useT } from '@/hooks/useT';
import { getRoasterPriceCardSortList } from '@/i18n/galleryOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  getRosterPriceFilterSheet,
  selectRoasterPriceLoading,
  selectRoasterPriceResultsNumber,
} from '@/store/gallery/rosterPrice';
import { useAppDispatch } from '@/store/store';

const RoasterPriceFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const filters = getRosterPriceFilterSheet(id);
  const { select, change } = filters;
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(value) => dispatch(change.update({ sport: value }))}
      />
      <SubModalButton
        title={t('filters.sortOrder')}
        subtitleSelector={filters.selectOrderLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <PositionFilter list={filters} getPositions={getPositionOptions} />
      <FilterRow list={filters} name="leagues" open={() => openList({ listIndex: 1 })} />
      <ScarcityFilter list={filters} />
    </ScrollViewInDynamicList>
  );
};

/** Filters and sort order for the cards in a gallery's valuation. */
export const RoasterPriceFilters = ({ route }: ScreenProps<'RoasterPriceFilters'>) => {
  const { id = '' } = route.params;
  const filters = getRosterPriceFilterSheet(id);
  const { select, change, list } = filters;
  const dispatch = useAppDispatch();
  const t = useT();
  const { leagues } = useFilterLists(filters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('gallery.filters.cardsFilters')}
      MainComponent={RoasterPriceFiltersMainComponent}
      id={id}
      lists={[
        {
          id: 'sortOrder',
          title: t('filters.selectSortOrder'),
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
