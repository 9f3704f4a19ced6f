import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';

/** Dot that marks a live game, player or lineup. */
export const LiveCircle = () => <ThemedView backgroundColorRef="liveOnSurface" style={styles.circle} />;

const styles = StyleSheet.create({ circle: { borderRadius: 2, height: 4, width: 4 } });
