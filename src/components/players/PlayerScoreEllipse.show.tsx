import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { PlayerScoreEllipse, type PlayerScoreEllipseProps } from './PlayerScoreEllipse';

const renderRow = (propsList: PlayerScoreEllipseProps[]) => (
  <View style={styles.row}>
    {propsList.map((props, index) => (
      <PlayerScoreEllipse key={index} {...props} />
    ))}
  </View>
);

// The padding leaves space for the dot to the left of some pills.
const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingLeft: 6 } });

const inTwoDays = new Date(Date.now() + 48 * 3_600_000).toISOString();
const today = new Date(new Date().setHours(23, 30)).toISOString();

export default {
  'football scores': renderRow([0, 15, 30, 45, 60, 75, 100].map((score) => ({ score }))),
  'basketball and baseball scores': renderRow([
    ...[-2, 9.4, 35, 62.5].map((score) => ({ score, sport: Sports.VexaloBasketball })),
    ...[-3, 5, 24].map((score) => ({ score, sport: Sports.VexaloBaseball })),
  ]),
  'with the power of a card, live, small': renderRow([
    { score: 50, power: 1.1 },
    { score: 64.2, isLive: true },
    { score: 64.2, small: true, isLive: true },
    { score: 64.2, shadow: true },
  ]),
  'before the game': renderRow([
    { isScheduled: true, gameTime: today },
    { isScheduled: true, gameTime: inTwoDays },
    { isScheduled: true, inStartingLineup: true },
    { isScheduled: true, gameTime: today, gameHasStarted: true },
  ]),
  'without a score': renderRow([{ onBench: true }, { outOfGameSheet: true }, { dnp: true }, { isMaintenance: true }]),
};
