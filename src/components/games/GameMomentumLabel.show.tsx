import { View } from 'react-native';
import { Icon } from '@/kit/icons/Icon';
import { GameMomentumLabel } from './GameMomentumLabel';

const bars = [
  { startMin: 0, score: 1, goal: 1 },
  { startMin: 5, score: 1, goal: 1, assist: 1 },
  { startMin: 10, score: 1, goal: 3 },
  { startMin: 15, score: -1, redCard: 1, yellowCard: 1, subbedOff: true, ownGoal: 2 },
  { startMin: 45, score: 1, subbedOn: true, isHalfTime: true },
];

export default {
  'above and below the bars': (
    <View style={{ height: 50, width: 250 }}>
      {bars.map((bar, i) => (
        <GameMomentumLabel key={bar.startMin} datum={bar} x={25 + 50 * i} y={25} />
      ))}
    </View>
  ),
  'event icons': (
    <>
      {(['SubIn', 'SubOff', 'SubsWithInjury', 'YellowCard', 'HalfTime', 'X3', 'TwoMore'] as const).map((name) => (
        <Icon key={name} name={name} width={32} />
      ))}
    </>
  ),
};
