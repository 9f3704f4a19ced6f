import { StyleSheet, View } from 'react-native';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GamesSummary } from './GamesSummary';
import { ScoresBarChart } from './ScoresBarChart';
import { VX5DecisiveActions } from './VX5DecisiveActions';

/** Summary of the displayed games. */
export const VX5ScoreDetailedStats = ({ routeId }: { routeId: string }) => (
  <View style={styles.column}>
    <GamesSummary routeId={routeId} />
    <VX5DecisiveActions routeId={routeId} />
    <ScoresBarChart routeId={routeId} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING } });
