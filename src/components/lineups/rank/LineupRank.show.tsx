import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import type { LineupRewardRecord } from '@/records/results';
import { LineupRank, type LineupRankProps } from './LineupRank';
import { PlayersLeft } from './PlayersLeft';

const nothing: LineupRewardRecord = { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
const won: LineupRewardRecord = { ...nothing, cards: [{ scarcity: 'rare', tier: 1 }], eth: 0.05, hasReward: true };
const row = (props: Partial<LineupRankProps>) => (
  <View key={props.rank} style={{ width: '100%' }}>
    <LineupRank
      cardsLeft={3}
      cardsLive={1}
      rankColorRef="onSurfaceVariant"
      reward={won}
      score={54.25}
      sport={Sports.VexaloFootball}
      tournamentName="Champion Europe"
      {...props}
    />
  </View>
);

export default {
  'the first three, and others': (
    <>
      {[1, 2, 3, 4].map((rank) => row({ rank, gapToNextReward: rank === 1 ? 0 : 12.5 }))}
      {row({ rank: 2, score: 0, reward: nothing, divisionNumber: '3', rarity: 'super_rare', gapToNextReward: 3 })}
    </>
  ),
  'with a player’s score, without rewards, without a body': (
    <>
      {row({ rank: 1250, playerScore: 62.5, playerPower: 1.1, cardsLeft: undefined, displayFooter: false })}
      {row({ rank: 12, displayBody: false })}
    </>
  ),
  'cards to play': (
    <>
      <PlayersLeft cardsLeft={1} />
      <PlayersLeft cardsLive={2} />
    </>
  ),
};
