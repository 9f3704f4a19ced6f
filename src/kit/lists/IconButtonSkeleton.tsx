import { StyleSheet, View } from 'react-native';
import { ICON_BUTTON_LENGTH, DEFAULT_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface IconButtonSkeletonProps extends Pick<SkeletonProps, 'onInverse'> {
  /** Whether the button has a background. If not, the skeleton only covers the icon. */
  filled?: boolean;
}

export const IconButtonSkeleton = ({ filled = false, onInverse }: IconButtonSkeletonProps) => {
  const diameter = filled ? ICON_BUTTON_LENGTH : DEFAULT_ICON_WIDTH;
  return (
    <View style={styles.holder}>
      <SkeletonBox
        onInverse={onInverse}
        shape={{ borderRadius: BORDER_RADIUS.fullCircle, height: diameter, width: diameter }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  holder: { alignItems: 'center', height: ICON_BUTTON_LENGTH, justifyContent: 'center', width: ICON_BUTTON_LENGTH },
});
