import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine, twoLines } from '@/theme/fonts';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const GAMING_STAT_CARD_HEIGHT = 100;
/** Two stand side by side. */
export const GAMING_STAT_CARD_WIDTH = (WIDTH_WITH_PADDING - SPACING.m) / 2;

export interface GamingStatsCardProps {
  title: string;
  value?: string;
  /** How much of the value the manager still has. */
  secondaryValue?: string;
  subText?: string;
  /** Two of them stand on one another, beside two others with a gap between. */
  isDouble?: boolean;
  /** The value is a profit or a loss. */
  isVariation?: boolean;
  isPositive?: boolean;
  /** More figures below these. */
  children?: ReactNode;
}

/** One of the manager's figures. */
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
  const variation = isPositive ? 'qualityScaleVeryGoodOnSurfaceContainer' : 'qualityScaleVeryBadOnSurfaceContainer';
  const kept = `/ ${secondaryValue} ${translate('gallery.stats.kept')}`;
  return (
    <ThemedView collapsable={false} style={[styles.card, isDouble && styles.double]}>
      <Label colorRef="onSurfaceVariant" {...singleLine}>
        {title}
      </Label>
      {!!value && (
        <View style={styles.values}>
          <Title
            colorRef={isVariation ? variation : 'onSurface'}
            {...singleLine}
            style={secondaryValue ? styles.value : styles.shrinking}
          >
            {value}
          </Title>
          {!!secondaryValue && (
            <Body size="small" colorRef="onSurfaceVariant" {...twoLines(kept)} style={styles.shrinking}>
              {kept}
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
  /** What stands beside it gives way, but stays readable. */
  value: { flexShrink: 0, maxWidth: '62%' },
  shrinking: { flexShrink: 1, minWidth: 0 },
});
