import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { MAX_RANK_LIMIT } from '@/constants/gallery';
import { RewardTiers } from '@/constants/rewards';
import { useT } from '@/hooks/useT';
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

const REWARD_TIERS: string[] = [RewardTiers.Tier3, RewardTiers.Tier2, RewardTiers.Tier1, RewardTiers.Tier0];

const GamingRewardsFiltersMainComponent = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const { tiers, scarcities, rankLimits } = useAppSelector(selectGalleryGamingRewardsFilters);
  const setFilters = (filters: Partial<GamingRewardsFiltersRecord>) => dispatch(setGalleryGamingStatsFilters(filters));
  return (
    <ScrollViewInDynamicList>
      <SegmentedButton
        data={REWARD_TIERS.map((tier) => ({ value: tier, name: `${t('card.cardRewards.tier')} ${tier}` }))}
        selectedItem={tiers}
        onPressItem={(tier) => setFilters({ tiers: getNewValuesOnPressItem(tiers, tier) })}
      />
      <BottomSheetScarcitySelector
        multiChoice
        selectedItemsSelector={(state) => selectGalleryGamingRewardsFilters(state).scarcities}
        onPressItem={(scarcity) => setFilters({ scarcities: getNewValuesOnPressItem(scarcities, scarcity) })}
      />
      <BottomSheetRangeSlider
        title={t('filters.rank')}
        min={0}
        max={MAX_RANK_LIMIT}
        minValue={rankLimits[0]}
        maxValue={rankLimits[1]}
        onValueChanged={(minRank, maxRank) => setFilters({ rankLimits: [minRank, maxRank] })}
      />
      <BottomSheetToggle
        title={t('filters.podiumOnly')}
        valueSelector={(state) => selectGalleryGamingRewardsFilters(state).podiumOnly}
        onToggle={(podiumOnly) => setFilters({ podiumOnly })}
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters for the manager's reward cards. Changes apply immediately. */
export const GamingRewardsFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <DynamicBottomSheetList
      mainTitle={t('filters.filters')}
      MainComponent={GamingRewardsFiltersMainComponent}
      lists={[]}
      onReset={() => dispatch(setGalleryGamingStatsFilters(DEFAULT_GAMING_STATS_REWARDS_FILTERS))}
    />
  );
};
