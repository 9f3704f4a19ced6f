import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import { RewardTiers } from '@/constants/rewards';
import { useWrite } from '@/hooks/useWrite';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import {
  DEFAULT_GAMING_STATS_REWARDS_FILTERS,
  selectGalleryGamingRewardsFilters,
  setGalleryGamingStatsFilters,
  type GamingRewardsFiltersRecord,
} from '@/store/gallery/gamingSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';

const TIERS: string[] = [RewardTiers.Tier3, RewardTiers.Tier2, RewardTiers.Tier1, RewardTiers.Tier0];

const GamingRewardsFiltersMainComponent = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const { tiers, scarcities, rankLimits } = useAppSelector(selectGalleryGamingRewardsFilters);
  const change = (filters: Partial<GamingRewardsFiltersRecord>) => dispatch(setGalleryGamingStatsFilters(filters));
  return (
    <ScrollViewInDynamicList>
      <SegmentedButton
        data={TIERS.map((tier) => ({ value: tier, name: `${write('card.cardRewards.tier')} ${tier}` }))}
        selectedItem={tiers}
        onPressItem={(tier) => change({ tiers: getNewValuesOnPressItem(tiers, tier) })}
      />
      <BottomSheetScarcitySelector
        multiChoice
        selectedItemsSelector={(state) => selectGalleryGamingRewardsFilters(state).scarcities}
        onPressItem={(scarcity) => change({ scarcities: getNewValuesOnPressItem(scarcities, scarcity) })}
      />
      <BottomSheetRangeSlider
        title={write('filters.rank')}
        min={0}
        max={MAX_RANK_LIMIT}
        minValue={rankLimits[0]}
        maxValue={rankLimits[1]}
        onValueChanged={(best, last) => change({ rankLimits: [best, last] })}
      />
      <BottomSheetToggle
        title={write('filters.podiumOnly')}
        valueSelector={(state) => selectGalleryGamingRewardsFilters(state).podiumOnly}
        onToggle={(podiumOnly) => change({ podiumOnly })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Which of the cards that he has won the manager sees. Each change counts at once. */
export const GamingRewardsFilters = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={write('filters.filters')}
      MainComponent={GamingRewardsFiltersMainComponent}
      lists={[]}
      onReset={() => dispatch(setGalleryGamingStatsFilters(DEFAULT_GAMING_STATS_REWARDS_FILTERS))}
    />
  );
};
