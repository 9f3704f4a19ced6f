import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector, type RootState } from '@/store/store';
import { getButtonColorsRefs, type FilledButtonColorFlags } from '@/theme/buttonColors';
import type { IconName } from '@/theme/icons/iconNames';
import { TAG_MEDIUM_HEIGHT } from './DefaultTag';
import { PillButton, type PillButtonProps } from './PillButton';

export interface FilledButtonProps extends PillButtonProps, FilledButtonColorFlags {
  /** Right of the title. */
  iconRight?: IconName;
  /** Lies over the upper right corner, while the button can be pressed. */
  Tag?: ComponentType;
  /** A ring turns, and presses are ignored. */
  isLoading?: boolean;
  notificationCountSelector?: (state: RootState) => number;
}

const none = () => 0;

export const FilledButton = ({
  isLoading = false,
  notificationCountSelector = none,
  Tag,
  ...props
}: FilledButtonProps) => {
  const count = useAppSelector(notificationCountSelector);
  const disabled = props.disabled || isLoading;
  const button = (
    <PillButton
      {...props}
      colors={getButtonColorsRefs({ ...props, filled: true, disabled })}
      count={count}
      isLoading={isLoading}
    />
  );
  if (!Tag) return button;
  return (
    <View style={props.autoWidth ? styles.autoWidth : styles.fullWidth}>
      {button}
      {!disabled && (
        <View style={styles.tag}>
          <Tag />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  autoWidth: { alignSelf: 'center' },
  fullWidth: { flexShrink: 1, width: '100%' },
  tag: { pointerEvents: 'none', position: 'absolute', right: 0, top: -TAG_MEDIUM_HEIGHT / 2 },
});
