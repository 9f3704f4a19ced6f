import { FilterRow } from '@/components/filters/FilterRow';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useT } from '@/hooks/useT';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import type { ScreenProps } from '@/navigation/routeParameters';
import { getInjuriesFilterSheet, updateGalleryInjuriesFilters } from '@/store/gallery/injuries';
import { useAppDispatch } from '@/store/store';

const InjuriesFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const filterSheet = getInjuriesFilterSheet(id);
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={filterSheet.select.sport}
        onPress={(value) => dispatch(updateGalleryInjuriesFilters(id, { sport: value }))}
      />
      <FilterRow list={filterSheet} name="gameweeks" open={() => openList({ listIndex: 0 })} />
    </ScrollViewInDynamicList>
  );
};

export const InjuriesFilters = ({ route }: ScreenProps<'InjuriesFilters'>) => {
  const { id = '' } = route.params;
  const filterSheet = getInjuriesFilterSheet(id);
  const dispatch = useAppDispatch();
  const t = useT();
  const { gameweeks } = useFilterLists(filterSheet);
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={InjuriesFiltersMainComponent}
      id={id}
      lists={[gameweeks]}
      onReset={() => dispatch(filterSheet.list.reset())}
    />
  );
};
