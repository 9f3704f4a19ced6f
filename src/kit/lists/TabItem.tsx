import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import { getTabColors } from './getTabColors';
import { TabActiveIndicator } from './TabActiveIndicator';

export const TAB_ITEM_HEIGHT = 48;

/** Makes short labels easier to tap. */
const HIT_SLOP = { left: SPACING.xxs, right: SPACING.xxs };

export interface TabItemProps {
  label: string;
  active?: boolean;
  /** Shown next to the label. 0 disables the tab. */
  count?: number;
  onPress?: () => void;
  onContainerHigh?: boolean;
  /** Adapts the colors to a header in the brand color. */
  onSecondary?: boolean;
}

/** Single tab, for tab bars that don't belong to a navigator. */
export const TabItem = ({
  label,
  active = false,
  count,
  onPress,
  onContainerHigh = false,
  onSecondary = false,
}: TabItemProps) => {
  const [labelWidth, setLabelWidth] = useState(0);
  const colors = getTabColors(onSecondary);
  return (
    <SimpleThemedPressable
      role="tab"
      aria-selected={active}
      disabled={count === 0}
      onPress={onPress}
      hitSlop={HIT_SLOP}
      backgroundColorRef={onContainerHigh && !onSecondary ? 'surfaceContainerHigh' : colors.background}
      pressedBackgroundColorRef={colors.pressed}
      viewStyle={[styles.tab, count === 0 && styles.disabled]}
    >
      <View onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)} style={styles.label}>
        <Label size="large" colorRef={active ? colors.activeLabel : colors.label}>
          {label}
        </Label>
        {count !== undefined && <DefaultTag small neutral={!onSecondary} label={String(count)} />}
      </View>
      {active && (
        <View style={styles.indicator}>
          <TabActiveIndicator width={labelWidth} onSecondary={onSecondary} />
        </View>
      )}
    </SimpleThemedPressable>
  );
};

const styles = StyleSheet.create({
  tab: { alignItems: 'center', height: TAB_ITEM_HEIGHT, justifyContent: 'center' },
  disabled: { opacity: DISABLED_OPACITY },
  label: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  indicator: { bottom: 0, position: 'absolute' },
});
