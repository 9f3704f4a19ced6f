import { FilterRow } from '@/components/filters/FilterRow';
import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { useT } from '@/hooks/useT';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { boxRewardFilters, resetFilters, updateSelectedTiers } from '@/store/gameweekRewards/choices';
import { selectSelectedBoxesTiers, selectTiersLabel } from '@/store/gameweekRewards/selectors';
import { useAppDispatch } from '@/store/store';
import { useWatchlistFilter } from './useWatchlistFilter';

/** Options of the tier filter. Their names aren't translated, because Vexalo uses them in every language. */
const TIER_OPTIONS = ['Star', 'Tier 1', 'Tier 2', 'Tier 3', 'Tier 4'].map((name, tier) => ({
  name,
  value: String(tier),
}));

const BoxesRewardsFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
  return (
    <ScrollViewInDynamicList>
      <SubModalButton
        title={t('filters.selectTier')}
        subtitleSelector={selectTiersLabel}
        onPress={() => openList({ listIndex: 0 })}
      />
      <FilterRow list={boxRewardFilters} name="watchlists" open={() => openList({ listIndex: 1 })} />
    </ScrollViewInDynamicList>
  );
};

/** Bottom sheet that filters the reward boxes by tier and watchlist. */
export const BoxesRewardsFiltersBottomSheet = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const watchlists = useWatchlistFilter(boxRewardFilters);
  return (
    <DynamicBottomSheetList
      mainTitle={t('gwCenter.landing.boxesFilters')}
      MainComponent={BoxesRewardsFiltersMainComponent}
      lists={[
        {
          id: 'tier',
          title: t('filters.selectTier'),
          multiChoice: true,
          items: TIER_OPTIONS,
          selectorFunction: selectSelectedBoxesTiers,
          onPressItem: (tier: string) => dispatch(updateSelectedTiers(tier)),
        },
        watchlists,
      ]}
      onReset={() => dispatch(resetFilters(GameweekCenterRewardsTabs.BOXES))}
    />
  );
};
