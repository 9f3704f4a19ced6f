import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { LARGE_STATS_COLUMN_WIDTH, SMALL_STATS_COLUMN_WIDTH, STATS_COLUMN_WIDTH } from '@/theme/lineupBuilderSizes';
import { getVerticalHitSlop, ICONS_LINE_HEIGHT, SPACING } from '@/theme/sizes';

export const getStatsColumnWidth = (smallColumn = false, largeColumn = false) => {
  if (smallColumn) return SMALL_STATS_COLUMN_WIDTH;
  return largeColumn ? LARGE_STATS_COLUMN_WIDTH : STATS_COLUMN_WIDTH;
};

export interface LegendLabelProps {
  title: ReactNode;
  /** Whether the table is sorted by this column in ascending order. */
  isAsc?: boolean;
  isDesc?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  keepColorWhenDisabled?: boolean;
  leftAligned?: boolean;
  /** Adds a dot after the title. */
  highlighted?: boolean;
  smallColumn?: boolean;
  largeColumn?: boolean;
}

/** The title of a column of statistics. Tapping it sorts the table by that column. */
export const LegendLabel = ({
  title,
  isAsc = false,
  isDesc = false,
  onPress,
  disabled = false,
  keepColorWhenDisabled = false,
  leftAligned = false,
  highlighted = false,
  smallColumn,
  largeColumn,
}: LegendLabelProps) => {
  const translate = useTranslate();
  const enabledColorRef = isAsc || isDesc ? 'primary' : 'onSurfaceVariant';
  return (
    <ThemedTouchableOpacity
      role="button"
      disabled={disabled}
      hitSlop={getVerticalHitSlop(ICONS_LINE_HEIGHT)}
      onPress={onPress}
      backgroundColorRef="transparent"
      style={[styles.column, { width: getStatsColumnWidth(smallColumn, largeColumn) }]}
    >
      <Label
        size="small"
        colorRef={disabled && !keepColorWhenDisabled ? 'onDisable' : enabledColorRef}
        style={leftAligned ? styles.left : styles.centered}
      >
        {title}
        {highlighted && (
          <Label size="small" colorRef="primary">
            {' •'}
          </Label>
        )}
      </Label>
      {(isAsc || isDesc) && (
        <SpokenLabel text={translate(isDesc ? 'app.descending' : 'app.ascending')} style={styles.chevron}>
          <Icon name={isDesc ? 'ExpandMore' : 'ExpandLess'} colorRef="primary" />
        </SpokenLabel>
      )}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', height: '100%', justifyContent: 'center', paddingHorizontal: SPACING.xxxs },
  centered: { textAlign: 'center' },
  left: { textAlign: 'left', width: '100%' },
  chevron: { marginVertical: -SPACING.xs },
});
