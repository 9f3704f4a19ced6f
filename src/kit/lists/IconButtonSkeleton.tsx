import { StyleSheet, View } from 'react-native';
import { ICON_BUTTON_LENGTH, DEFAULT_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { SkeletonBox, type SkeletonProps } from './SkeletonBox';

export interface IconButtonSkeletonProps extends Pick<SkeletonProps, 'onInverse'> {
  /** Stands in for a button with a background. */
  filled?: boolean;
}

export const IconButtonSkeleton = ({ filled = false, onInverse }: IconButtonSkeletonProps) => {
  const length = filled ? ICON_BUTTON_LENGTH : DEFAULT_ICON_WIDTH;
  return (
    <View style={styles.holder}>
      <SkeletonBox
        onInverse={onInverse}
        shape={{ borderRadius: BORDER_RADIUS.fullCircle, height: length, width: length }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  holder: { alignItems: 'center', height: ICON_BUTTON_LENGTH, justifyContent: 'center', width: ICON_BUTTON_LENGTH },
});
