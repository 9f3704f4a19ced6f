import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine, getTwoLineProps } from '@/theme/fonts';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const GAMING_STAT_CARD_HEIGHT = 100;
/** Width at which two cards fit side by side. */
export const GAMING_STAT_CARD_WIDTH = (WIDTH_WITH_PADDING - SPACING.m) / 2;

export interface GamingStatsCardProps {
  title: string;
  value?: string;
  /** The part of `value` that the manager has kept. */
  secondaryValue?: string;
  subText?: string;
  /**
   * Makes the card half a gap taller. Two such cards stacked without a gap are as tall as two regular cards with a gap.
   */
  isDouble?: boolean;
  /** Colors `value` as a profit or a loss, depending on `isPositive`. */
  isVariation?: boolean;
  isPositive?: boolean;
  /** Further content below the stat. */
  children?: ReactNode;
}

/** A card with a single stat of a manager. */
export const GamingStatsCard = ({
  title,
  value,
  secondaryValue,
  subText,
  isDouble = false,
  isVariation = false,
  isPositive = false,
  children,
}: GamingStatsCardProps) => {
  const translate = useTranslate();
  const variationColorRef = isPositive
    ? 'qualityScaleVeryGoodOnSurfaceContainer'
    : 'qualityScaleVeryBadOnSurfaceContainer';
  const keptText = `/ ${secondaryValue} ${translate('gallery.stats.kept')}`;
  return (
    <ThemedView collapsable={false} style={[styles.card, isDouble && styles.double]}>
      <Label colorRef="onSurfaceVariant" {...singleLine}>
        {title}
      </Label>
      {!!value && (
        <View style={styles.values}>
          <Title
            colorRef={isVariation ? variationColorRef : 'onSurface'}
            {...singleLine}
            style={secondaryValue ? styles.value : styles.shrinking}
          >
            {value}
          </Title>
          {!!secondaryValue && (
            <Body size="small" colorRef="onSurfaceVariant" {...getTwoLineProps(keptText)} style={styles.shrinking}>
              {keptText}
            </Body>
          )}
        </View>
      )}
      {!!subText && (
        <Body size="small" colorRef="onSurfaceVariant" numberOfLines={2}>
          {subText}
        </Body>
      )}
      {children}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.medium,
    height: GAMING_STAT_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: SPACING.m,
    width: GAMING_STAT_CARD_WIDTH,
  },
  double: { height: GAMING_STAT_CARD_HEIGHT + SPACING.m / 2 },
  values: { alignItems: 'baseline', flexDirection: 'row', gap: SPACING.xxs },
  /** Leaves enough room for `secondaryValue` to be readable. */
  value: { flexShrink: 0, maxWidth: '62%' },
  shrinking: { flexShrink: 1, minWidth: 0 },
});
