import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RootState } from '@/store/store';
import {
  MAIN_CONTAINER_PADDING,
  BORDER_RADIUS,
  DISABLED_OPACITY,
  SPACING,
  TALL_FILTER_ITEM_HEIGHT,
  XL_FILTER_ITEM_HEIGHT,
} from '@/theme/sizes';
import { OrangeSwitch } from './OrangeSwitch';

export interface BottomSheetToggleProps {
  title: string;
  subtitle?: string;
  valueSelector: (state: RootState) => boolean;
  onToggle: (value: boolean) => void;
  disabled?: boolean;
  /** Uses the background color of the bottom sheet, for a toggle in a list. */
  inSimpleList?: boolean;
  /** Shows a bottom border instead of rounded corners. */
  withBottomBorder?: boolean;
  /** Makes the toggle as tall as one with a subtitle. */
  xl?: boolean;
}

export const BottomSheetToggle = ({
  title,
  subtitle,
  valueSelector,
  onToggle,
  disabled = false,
  inSimpleList = false,
  withBottomBorder = false,
  xl = false,
}: BottomSheetToggleProps) => (
  <ThemedView
    backgroundColorRef={inSimpleList ? 'surfaceContainerHigh' : 'surfaceContainer'}
    borderColorRef="outlineVariant"
    style={[
      styles.row,
      (xl || !!subtitle) && styles.twoLines,
      withBottomBorder ? styles.line : styles.round,
      disabled && styles.disabled,
    ]}
  >
    <View style={styles.texts}>
      <Body size="large" numberOfLines={2}>
        {title}
      </Body>
      {!!subtitle && <Body colorRef="onSurfaceVariant">{subtitle}</Body>}
    </View>
    <OrangeSwitch label={title} selectorFunction={valueSelector} onValueChange={onToggle} disabled={disabled} />
  </ThemedView>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: TALL_FILTER_ITEM_HEIGHT,
    paddingLeft: MAIN_CONTAINER_PADDING,
    paddingRight: SPACING.m,
    width: '100%',
  },
  twoLines: { height: XL_FILTER_ITEM_HEIGHT },
  line: { borderBottomWidth: 1 },
  round: { borderRadius: BORDER_RADIUS.small },
  disabled: { opacity: DISABLED_OPACITY },
  texts: { flex: 1 },
});
