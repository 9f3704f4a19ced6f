import { FilterRow } from '@/components/filters/FilterRow';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { TransactionDateTypeFilter } from '@/constants/gallery';
import { getPositions } from '@/features/gallery/getPositions';
import { useWrite } from '@/hooks/useWrite';
import { getTransactionBuyTypeList, getTransactionDateSelector, getTransactionTypeList } from '@/i18n/galleryOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetDateRangePicker } from '@/kit/filters/BottomSheetDateRangePicker';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  getLastWeek,
  selectGalleryTransactionsResultsNumber,
  selectTransactionLoading,
  transactionsSheet,
  updateGalleryTransactionsFilters,
} from '@/store/gallery/transactions';
import { useAppDispatch, useAppSelector } from '@/store/store';

const GalleryTransactionsFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const sheet = transactionsSheet(id);
  const { list, select } = sheet;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const dateType = useAppSelector(select.dateType);
  const dateRange = useAppSelector(select.dateRange);
  const changeRange = (changes: Partial<typeof dateRange>) =>
    dispatch(updateGalleryTransactionsFilters(id, { dateRange: { ...dateRange, ...changes } }));
  const isUntouched = dateRange === list.defaults.dateRange;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(pressed) => dispatch(updateGalleryTransactionsFilters(id, { sport: pressed }))}
      />
      <PositionFilter list={sheet} getPositions={getPositions} />
      <FilterRow list={sheet} name="leagues" open={() => openList({ listIndex: 0 })} />
      <ScarcityFilter list={sheet} />
      <ListSectionTitle label={write('gallery.transactions.filters.date')} />
      <SegmentedButton
        data={getTransactionDateSelector()}
        selector={select.dateType}
        onPressItem={(pressed) => {
          const week = pressed === TransactionDateTypeFilter.Range && isUntouched && { dateRange: getLastWeek() };
          dispatch(updateGalleryTransactionsFilters(id, { dateType: pressed, ...week }));
        }}
      />
      <BottomSheetDateRangePicker
        disabled={dateType !== TransactionDateTypeFilter.Range}
        startValueSelector={(state) => select.dateRange(state).start}
        endValueSelector={(state) => select.dateRange(state).end}
        setStartValue={(start, end) => changeRange({ start, end })}
        setEndValue={(end) => changeRange({ end })}
      />
      <BottomSheetEmbeddedList
        label={write('gallery.transactions.filters.typeTitle')}
        items={getTransactionTypeList()}
        selectedItemsSelector={select.type}
        onPressItem={(type) => dispatch(updateGalleryTransactionsFilters(id, { type }))}
      />
      <BottomSheetEmbeddedList
        label={write('gallery.transactions.filters.buyType')}
        items={getTransactionBuyTypeList()}
        selectedItemsSelector={select.buyType}
        onPressItem={(buyType) => dispatch(updateGalleryTransactionsFilters(id, { buyType }))}
      />
    </ScrollViewInDynamicList>
  );
};

/** The filters of the manager's transactions. Each change counts at once. */
export const GalleryTransactionsFilters = ({ route }: ScreenProps<'GalleryTransactionsFilters'>) => {
  const { id = '' } = route.params;
  const sheet = transactionsSheet(id);
  const { list } = sheet;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { leagues } = useFilterLists(sheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('gallery.filters.cardsFilters')}
      MainComponent={GalleryTransactionsFiltersMainComponent}
      id={id}
      lists={[leagues]}
      resultsSelector={(state) => selectGalleryTransactionsResultsNumber(state, id)}
      resultsLoadingSelector={(state) => selectTransactionLoading(state, id)}
      onReset={() => dispatch(list.reset())}
    />
  );
};
