import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import { injuriesSheet, updateGalleryInjuriesFilters } from '@/store/gallery/injuries';
import { useAppDispatch, useAppSelector } from '@/store/store';

const InjuriesFiltersMainComponent = ({ id, openList }: MainComponentProps) => {
  const { select } = injuriesSheet(id);
  const write = useWrite();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        selectedItemSelector={select.sport}
        onPress={(pressed) => dispatch(updateGalleryInjuriesFilters(id, { sport: pressed }))}
      />
      {sport === Sports.VexaloFootball && (
        <SubModalButton
          title={write('filters.playsGW')}
          subtitleSelector={select.gameweekLabel}
          onPress={() => openList({ listIndex: 0 })}
        />
      )}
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
