import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { SimpleThemedPressable } from '@/kit/themed/SimpleThemedPressable';
import { DISABLED_OPACITY, SPACING } from '@/theme/sizes';
import { TabActiveIndicator } from './TabActiveIndicator';
import { tabColors } from './tabColors';

export const TAB_ITEM_HEIGHT = 48;

/** For names of a few letters. */
const HIT_SLOP = { left: SPACING.xxs, right: SPACING.xxs };

export interface TabItemProps {
  label: string;
  active?: boolean;
  /** Shown beside the label. 0 disables the tab. */
  count?: number;
  onPress?: () => void;
  onContainerHigh?: boolean;
  /** For a row on the header's colour. */
  onSecondary?: boolean;
}

/** One tab of a row that is no navigator's. */
export const TabItem = ({
  label,
  active = false,
  count,
  onPress,
  onContainerHigh = false,
  onSecondary = false,
}: TabItemProps) => {
  const [labelWidth, setLabelWidth] = useState(0);
  const colors = tabColors(onSecondary);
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
