import { Currencies } from '@/constants/currencies';
import { BoxQuality } from '@/constants/rewards';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LineupRewardRecord } from '@/records/results';
import { AllRewards } from './AllRewards';
import { CardsRewards } from './CardsRewards';
import { CoinsReward } from './CoinsReward';
import { EthReward } from './EthReward';
import { FiatReward } from './FiatReward';

const noReward: LineupRewardRecord = { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };

export default {
  'lineup with all kinds of rewards, lineup without rewards': (
    <>
      <AllRewards
        onSurface
        coinsReward={1250}
        reward={{
          cards: [{ scarcity: 'limited', tier: 1 }],
          eth: 0.05,
          fiat: { eur: 120, usd: 131.5, gbp: 99 },
          hasReward: true,
          boxRewards: [{ quality: BoxQuality.Premium, count: 3 }],
        }}
      />
      <AllRewards reward={noReward} />
    </>
  ),
  'cards, scarcest first': (
    <CardsRewards
      onSurface
      rewards={[
        { scarcity: 'rare', tier: 2 },
        { scarcity: 'LIMITED', tier: 0 },
        { scarcity: 'unique', tier: 1 },
        { tier: 3 },
      ]}
    />
  ),
  'money and coins': (
    <>
      <EthReward onSurface eth={1.23456} />
      <FiatReward onSurface reward={1234.5} currency={Currencies.gbp} />
      <CoinsReward onSurface reward={12_000} />
    </>
  ),
  'on a colored background': (
    <ThemedView
      backgroundColorRef="secondaryFixed"
      style={{ borderRadius: 8, flexDirection: 'row', gap: 4, padding: 8 }}
    >
      <CardsRewards rewards={[{ scarcity: 'super rare', tier: 0 }]} />
      <EthReward eth={0.01} />
    </ThemedView>
  ),
};
