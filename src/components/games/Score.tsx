import { StyleSheet, View } from 'react-native';
import { Title } from '@/kit/text/Title';
import { SPACING } from '@/theme/scales';

export interface ScoreProps {
  homeGoals: number;
  awayGoals: number;
}

/** The side that leads stands out. */
export const Score = ({ homeGoals, awayGoals }: ScoreProps) => (
  <View style={styles.row}>
    <Title size="small" colorRef={homeGoals > awayGoals ? 'onSurface' : 'onSurfaceVariant'}>
      {homeGoals}
    </Title>
    <Title size="small" colorRef="onSurfaceVariant">
      -
    </Title>
    <Title size="small" colorRef={awayGoals > homeGoals ? 'onSurface' : 'onSurfaceVariant'}>
      {awayGoals}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.xxxs, justifyContent: 'center' },
});
