import { StyleSheet } from 'react-native';
import { MomentumBars } from '@/components/games/MomentumBars';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Cage, MidField } from './football/pitchLines';
import { TeamsContainer } from './TeamsContainer';

const teamSelectorProps = { gameId: '', homeDisplayName: 'Boston', awayDisplayName: 'Miami' };
const styles = StyleSheet.create({ court: { width: '100%' } });

export default {
  'team selector on a plain background and on a court': (
    <>
      <TeamsContainer {...teamSelectorProps} />
      <ThemedView backgroundColorRef="secondaryFixed" style={styles.court}>
        <TeamsContainer isField {...teamSelectorProps} />
      </ThemedView>
    </>
  ),
  'penalty area and halfway line': (
    <>
      <Cage color="#3EA896" />
      <MidField color="#3EA896" />
    </>
  ),
  'momentum bars with one, two and four events': (
    <MomentumBars
      lastMin={20}
      width={200}
      height={120}
      bars={[
        { startMin: 0, score: 12, colorRef: 'tertiaryFixed', goal: 1 },
        { startMin: 5, score: -8, colorRef: 'secondaryFixed', yellowCard: 1, redCard: 1 },
        { startMin: 10, score: 30, colorRef: 'outline', isHalfTime: true },
        { startMin: 20, score: -20, colorRef: 'secondaryFixed', goal: 4 },
      ]}
    />
  ),
};
