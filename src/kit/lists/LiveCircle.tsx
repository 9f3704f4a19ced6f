import { StyleSheet } from 'react-native';
import { ThemedView } from '@/kit/themed/ThemedView';

/** Marks a game or a player that is live. */
export const LiveCircle = () => <ThemedView backgroundColorRef="liveOnSurface" style={styles.circle} />;

const styles = StyleSheet.create({ circle: { borderRadius: 2, height: 4, width: 4 } });
