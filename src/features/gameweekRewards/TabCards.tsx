import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { GameweekCenterRewardsSortOrder, GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { UppercaseScarcities } from '@/constants/scarcities';
import { useT } from '@/hooks/useT';
import type { WinnerCardsRecord } from '@/records/gameweekRewards';
import { selectFilteredRewards } from '@/store/gameweekRewards/selectors';
import { useAppSelector } from '@/store/store';
import { getScarcityColorRef } from '@/theme/scarcityColors';
import { RewardsList } from './RewardsList';
import { TabCardsItem } from './TabCardsItem';

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;
const { TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC } = GameweekCenterRewardsSortOrder;
const CARD_REWARD_COLUMNS = [
  { title: 'gwCenter.rewards.legendTitle.totalValuation', orders: [TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC] },
] as const;
// The index is part of the key because a manager can be listed more than once.
const getWinnerKey = ({ winnerSlug }: WinnerCardsRecord, index: number) => `${winnerSlug}_${index}`;

export const TabCards = () => {
  const t = useT();
  return (
    <RewardsList
      hidesOldRows
      tab={GameweekCenterRewardsTabs.CARDS}
      title="gwCenter.rewards.totalRewards"
      kinds={[Limited, Rare, SuperRare, Unique].map((scarcity) => ({
        name: scarcity,
        label: t(`scarcities.${scarcity}`),
        Icon: <VexaloCardIcon scarcity={scarcity} />,
        colorRef: getScarcityColorRef(scarcity),
      }))}
      columns={CARD_REWARD_COLUMNS}
      rows={useAppSelector(selectFilteredRewards)}
      keyExtractor={getWinnerKey}
      renderItem={({ item }) => <TabCardsItem item={item} />}
    />
  );
};
