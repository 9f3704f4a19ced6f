import { GameweekCenterRewardsSortOrder, GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { BoxQuality } from '@/constants/rewards';
import { useTranslate } from '@/hooks/useTranslate';
import type { WonBoxRecord } from '@/records/gameweekRewards';
import { selectFilteredBoxesRewards } from '@/store/gameweekRewards/selectors';
import { useAppSelector } from '@/store/store';
import { getBoxTitle } from './boxNames';
import { LootBoxIcon } from './LootBoxIcon';
import { RewardsList } from './RewardsList';
import { TabBoxesItem } from './TabBoxesItem';

const { ODDS_ASC, ODDS_DESC, TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC } = GameweekCenterRewardsSortOrder;
const BOX_REWARD_COLUMNS = [
  { title: 'gwCenter.rewards.legendTitle.odds', orders: [ODDS_ASC, ODDS_DESC] },
  { title: 'gwCenter.rewards.legendTitle.valuation', orders: [TOTAL_VALUATION_ASC, TOTAL_VALUATION_DESC] },
] as const;
const getWonBoxKey = ({ probabilisticBundle, winnerSlug }: WonBoxRecord) => `${probabilisticBundle.id}_${winnerSlug}`;

export const TabBoxes = () => {
  const translate = useTranslate();
  return (
    <RewardsList
      tab={GameweekCenterRewardsTabs.BOXES}
      title="gwCenter.rewards.totalBoxes"
      kinds={[BoxQuality.Lite, BoxQuality.Standard, BoxQuality.Premium].map((quality) => ({
        name: quality,
        label: getBoxTitle(quality, translate),
        Icon: <LootBoxIcon quality={quality} />,
      }))}
      columns={BOX_REWARD_COLUMNS}
      rows={useAppSelector(selectFilteredBoxesRewards)}
      keyExtractor={getWonBoxKey}
      renderItem={({ item }) => <TabBoxesItem item={item} />}
    />
  );
};
