import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Placeholder for a bidder without a picture, in a round frame. */
export const UnknownPlayerSmall = () => {
  const color = useThemeColor('outline');
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.circle}>
      <Svg width={15.5} height={15} viewBox="0 0 13.5 15">
        <Path d="M6.75 0c3.7 0 6.75 3.1 6.75 6.9S10.45 14 6.75 14 0 10.7 0 6.9 3.05 0 6.75 0z" fill={color} />
      </Svg>
      <Svg width={22} height={15} viewBox="0 0 23.5 15.5">
        <Path d="M0 15.5v-3.2C0 5.4 4.9 1 11.75 1S23.5 5.4 23.5 12.3v3.2z" fill={color} />
      </Svg>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 40,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    width: 40,
  },
});
