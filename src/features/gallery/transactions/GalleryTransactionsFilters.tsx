import { FilterRow } from '@/components/filters/FilterRow';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { TransactionDateTypeFilter } from '@/constants/gallery';
import { getPositionOptions } from '@/features/gallery/getPositionOptions';
import { useT } from '@/hooks/useT';
import { getTransactionBuyTypeList, getTransactionDateSelector, getTransactionTypeList } from '@/i18n/galleryOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetDateRangePicker } from '@/kit/filters/BottomSheetDateRangePicker';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  getLastWeekRange,
  selectGalleryTransactionsResultsNumber,
  selectTransactionLoading,
  getTransactionsFilterSheet,
  updateGalleryTransactionsFilters,
} from '@/store/gallery/transactions';
import { useAppDispatch, useAppSelector } from '@/store/store';

const GalleryTransactionsFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const filters = getTransactionsFilterSheet(id);
  const { list, select } = filters;
  const t = useT();
  const dispatch = useAppDispatch();
  const dateType = useAppSelector(select.dateType);
  const dateRange = useAppSelector(select.dateRange);
  const changeDateRange = (changes: Partial<typeof dateRange>) =>
    dispatch(updateGalleryTransactionsFilters(id, { dateRange: { ...dateRange, ...changes } }));
  const isDefaultRange = dateRange === list.defaults.dateRange;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(value) => dispatch(updateGalleryTransactionsFilters(id, { sport: value }))}
      />
      <PositionFilter list={filters} getPositions={getPositionOptions} />
      <FilterRow list={filters} name="leagues" open={() => openList({ listIndex: 0 })} />
      <ScarcityFilter list={filters} />
      <ListSectionTitle label={t('gallery.transactions.filters.date')} />
      <SegmentedButton
        data={getTransactionDateSelector()}
        selector={select.dateType}
        onPressItem={(value) => {
          const lastWeekFilter = value === TransactionDateTypeFilter.Range &&
            isDefaultRange && { dateRange: getLastWeekRange() };
          dispatch(updateGalleryTransactionsFilters(id, { dateType: value, ...lastWeekFilter }));
        }}
      />
      <BottomSheetDateRangePicker
        disabled={dateType !== TransactionDateTypeFilter.Range}
        startValueSelector={(state) => select.dateRange(state).start}
        endValueSelector={(state) => select.dateRange(state).end}
        setStartValue={(start, end) => changeDateRange({ start, end })}
        setEndValue={(end) => changeDateRange({ end })}
      />
      <BottomSheetEmbeddedList
        label={t('gallery.transactions.filters.typeTitle')}
        items={getTransactionTypeList()}
        selectedItemsSelector={select.type}
        onPressItem={(type) => dispatch(updateGalleryTransactionsFilters(id, { type }))}
      />
      <BottomSheetEmbeddedList
        label={t('gallery.transactions.filters.buyType')}
        items={getTransactionBuyTypeList()}
        selectedItemsSelector={select.buyType}
        onPressItem={(buyType) => dispatch(updateGalleryTransactionsFilters(id, { buyType }))}
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters for the manager's transactions. Changes apply after a short delay. */
export const GalleryTransactionsFilters = ({ route }: ScreenProps<'GalleryTransactionsFilters'>) => {
  const { id = '' } = route.params;
  const filters = getTransactionsFilterSheet(id);
  const { list } = filters;
  const dispatch = useAppDispatch();
  const t = useT();
  const { leagues } = useFilterLists(filters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('gallery.filters.cardsFilters')}
      MainComponent={GalleryTransactionsFiltersMainComponent}
      id={id}
      lists={[leagues]}
      resultsSelector={(state) => selectGalleryTransactionsResultsNumber(state, id)}
      resultsLoadingSelector={(state) => selectTransactionLoading(state, id)}
      onReset={() => dispatch(list.reset())}
    />
  );
};
