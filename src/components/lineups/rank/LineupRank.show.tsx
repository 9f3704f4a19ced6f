import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import type { LineupRewardRecord } from '@/records/results';
import { LineupRank, type LineupRankProps } from './LineupRank';
import { PlayersLeft } from './PlayersLeft';

const noReward: LineupRewardRecord = { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
const cardReward: LineupRewardRecord = {
  ...noReward,
  cards: [{ scarcity: 'rare', tier: 1 }],
  eth: 0.05,
  hasReward: true,
};
const renderLineupRank = (props: Partial<LineupRankProps>) => (
  <View key={props.rank} style={{ width: '100%' }}>
    <LineupRank
      cardsLeft={3}
      cardsLive={1}
      rankColorRef="onSurfaceVariant"
      reward={cardReward}
      score={54.25}
      sport={Sports.VexaloFootball}
      tournamentName="Champion Europe"
      {...props}
    />
  </View>
);

export default {
  'podium and other ranks': (
    <>
      {[1, 2, 3, 4].map((rank) => renderLineupRank({ rank, gapToNextReward: rank === 1 ? 0 : 12.5 }))}
      {renderLineupRank({
        rank: 2,
        score: 0,
        reward: noReward,
        divisionNumber: '3',
        rarity: 'super_rare',
        gapToNextReward: 3,
      })}
    </>
  ),
  'with a player’s score but no footer, without a body': (
    <>
      {renderLineupRank({
        rank: 1250,
        playerScore: 62.5,
        playerPower: 1.1,
        cardsLeft: undefined,
        displayFooter: false,
      })}
      {renderLineupRank({ rank: 12, displayBody: false })}
    </>
  ),
  'cards that can still earn points': (
    <>
      <PlayersLeft cardsLeft={1} />
      <PlayersLeft cardsLive={2} />
    </>
  ),
};
