import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector, type RootState } from '@/store/store';
import { getButtonColorsRefs, type FilledButtonColorFlags } from '@/theme/buttonColors';
import type { IconName } from '@/theme/icons/iconNames';
import { TAG_MEDIUM_HEIGHT } from './DefaultTag';
import { PillButton, type PillButtonBaseProps } from './PillButton';

export interface FilledButtonProps extends PillButtonBaseProps, FilledButtonColorFlags {
  /** Icon after the title. */
  iconRight?: IconName;
  /** Shown over the button's upper right corner, unless the button is disabled or loading. */
  Tag?: ComponentType;
  /** Shows a spinner and ignores taps. */
  isLoading?: boolean;
  notificationCountSelector?: (state: RootState) => number;
}

const selectZero = () => 0;

export const FilledButton = ({
  isLoading = false,
  notificationCountSelector = selectZero,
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
