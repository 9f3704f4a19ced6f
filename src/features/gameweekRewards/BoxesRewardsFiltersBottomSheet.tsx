import { FilterRow } from '@/components/filters/FilterRow';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { useWrite } from '@/hooks/useWrite';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { boxesRewardsFilters, resetFilters, updateSelectedTiers } from '@/store/gameweekRewards/choices';
import { selectSelectedBoxesTiers, selectTiersLabel } from '@/store/gameweekRewards/selectors';
import { useAppDispatch } from '@/store/store';
import { useWatchlistsFilter } from './useWatchlistsFilter';

/** The names are the outside game's own, in every language. */
const TIERS = ['Star', 'Tier 1', 'Tier 2', 'Tier 3', 'Tier 4'].map((name, tier) => ({ name, value: String(tier) }));

const BoxesRewardsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={write('filters.selectTier')}
        subtitleSelector={selectTiersLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <FilterRow list={boxesRewardsFilters} name="watchlists" open={() => openList({ listIndex: 1 })} />
    </ScrollViewInDynamicList>
  );
};

/** Which boxes are listed, by the cards that are in them. */
export const BoxesRewardsFiltersBottomSheet = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const watchlists = useWatchlistsFilter(boxesRewardsFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={write('gwCenter.landing.boxesFilters')}
      MainComponent={BoxesRewardsFiltersMainComponent}
      lists={[
        {
          id: 'tier',
          title: write('filters.selectTier'),
          multiChoice: true,
          items: TIERS,
          selectorFunction: selectSelectedBoxesTiers,
          onPressItem: (tier: string) => dispatch(updateSelectedTiers(tier)),
        },
        watchlists,
      ]}
      onReset={() => dispatch(resetFilters(GameweekCenterRewardsTabs.BOXES))}
    />
  );
};
