import { FilterRow } from '@/components/filters/FilterRow';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { useWrite } from '@/hooks/useWrite';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import type { ScreenProps } from '@/navigation/routeParameters';
import { injuriesSheet, updateGalleryInjuriesFilters } from '@/store/gallery/injuries';
import { useAppDispatch } from '@/store/store';

const InjuriesFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const sheet = injuriesSheet(id);
  const dispatch = useAppDispatch();
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={sheet.select.sport}
        onPress={(pressed) => dispatch(updateGalleryInjuriesFilters(id, { sport: pressed }))}
      />
      <FilterRow list={sheet} name="gameweeks" open={() => openList({ listIndex: 0 })} />
    </ScrollViewInDynamicList>
  );
};

export const InjuriesFilters = ({ route }: ScreenProps<'InjuriesFilters'>) => {
  const { id = '' } = route.params;
  const sheet = injuriesSheet(id);
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { gameweeks } = useFilterLists(sheet);
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
      MainComponent={InjuriesFiltersMainComponent}
      id={id}
      lists={[gameweeks]}
      onReset={() => dispatch(sheet.list.reset())}
    />
  );
};
