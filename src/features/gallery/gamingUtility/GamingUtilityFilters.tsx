import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { useT } from '@/hooks/useT';
import { getGamingUtilityCardSortList } from '@/i18n/galleryOptions';
import { getFootballPositions } from '@/i18n/positionOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import {
  DEFAULT_GAMING_UTILITY_CARDS_FILTERS,
  selectGamingUtilityFilters,
  selectGamingUtilitySortId,
  selectGamingUtilitySortOrderLabel,
  setGalleryGamingUtilityFilters,
} from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

const GamingUtilityFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { footballPositions, scarcities } = useAppSelector(selectGamingUtilityFilters);
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={t('filters.sortOrder')}
        subtitleSelector={selectGamingUtilitySortOrderLabel}
        onPress={() => openList({ listIndex: 0, snapIndex: 0 })}
      />
      <BottomSheetPositionFilter<string>
        positions={getFootballPositions()}
        selectorFunction={(state) => selectGamingUtilityFilters(state).footballPositions}
        onPressItem={(position) =>
          dispatch(
            setGalleryGamingUtilityFilters({ footballPositions: getNewValuesOnPressItem(footballPositions, position) }),
          )
        }
      />
      <BottomSheetScarcitySelector
        multiChoice
        selectedItemsSelector={(state) => selectGamingUtilityFilters(state).scarcities}
        onPressItem={(scarcity) =>
          dispatch(setGalleryGamingUtilityFilters({ scarcities: getNewValuesOnPressItem(scarcities, scarcity) }))
        }
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters and sort order for the manager's cards. Changes apply immediately. */
export const GamingUtilityFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={GamingUtilityFiltersMainComponent}
      lists={[
        {
          id: 'sortOrder',
          title: t('filters.selectSortOrder'),
          items: getGamingUtilityCardSortList(),
          selectorFunction: selectGamingUtilitySortId,
          onPressItem: (sortId) => dispatch(setGalleryGamingUtilityFilters({ sortId })),
        },
      ]}
      onReset={() => dispatch(setGalleryGamingUtilityFilters(DEFAULT_GAMING_UTILITY_CARDS_FILTERS))}
    />
  );
};
