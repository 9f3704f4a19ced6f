import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface DealRowProps {
  picture: ReactNode;
  name?: string;
  /** Shown below the name. */
  detail?: string;
  icon?: ReactNode;
  price: string;
  /** Shown below the price. */
  time?: string;
  isFirst?: boolean;
  isLast?: boolean;
  /** Reduces the height, for rows without `detail`. */
  compact?: boolean;
}

/** A bid or transfer, with the manager and the price. Consecutive rows look like one block with rounded corners. */
export const DealRow = ({
  picture,
  name,
  detail,
  icon,
  price,
  time,
  isFirst = false,
  isLast = false,
  compact = false,
}: DealRowProps) => (
  <ThemedView
    borderColorRef="outlineVariant"
    style={[styles.row, compact && styles.compact, isFirst && styles.first, isLast && styles.last]}
  >
    {picture}
    <View style={styles.manager}>
      <Label size="large" {...singleLineCropped}>
        {name}
      </Label>
      {detail !== undefined && (
        <View style={styles.detail}>
          {icon}
          <Body size="small" colorRef="onSurfaceVariant">
            {detail}
          </Body>
        </View>
      )}
    </View>
    <View style={styles.price}>
      <Label size="large">{price}</Label>
      {time !== undefined && (
        <Body size="small" colorRef="onSurfaceVariant">
          {time}
        </Body>
      )}
    </View>
  </ThemedView>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    height: 72,
    paddingHorizontal: SPACING.m,
  },
  compact: { height: 57 },
  first: { borderTopLeftRadius: BORDER_RADIUS.medium, borderTopRightRadius: BORDER_RADIUS.medium },
  last: {
    borderBottomLeftRadius: BORDER_RADIUS.medium,
    borderBottomRightRadius: BORDER_RADIUS.medium,
    borderBottomWidth: 0,
  },
  manager: { flex: 1, gap: SPACING.xxs },
  detail: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  price: { alignItems: 'flex-end', gap: SPACING.xxs },
});
