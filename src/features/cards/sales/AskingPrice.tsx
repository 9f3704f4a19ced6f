import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { Body } from '@/kit/text/Body';
import { Headline } from '@/kit/text/Headline';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { DateLike } from '@/utils/dates';

interface AskingPriceProps {
  picture?: ReactNode;
  label: string;
  /** When the price expires. */
  end?: DateLike;
  price: string;
}

/** A card's current price or next bid, and the time left. */
export const AskingPrice = ({ picture, label, end, price }: AskingPriceProps) => {
  const timeLeft = useTimeLeft(end);
  return (
    <ThemedView style={styles.row}>
      <LeftSideBorder />
      {picture}
      <View style={styles.texts}>
        <Label size="large" {...singleLineCropped}>
          {label}
        </Label>
        {!!timeLeft && (
          <Body size="small" colorRef="onSurfaceVariant">
            {timeLeft}
          </Body>
        )}
      </View>
      <Headline size="small">{price}</Headline>
    </ThemedView>
  );
};

const COLORED_SIDE_WIDTH = 8;

/** The colored left edge of a row. The row clips it to its rounded corners. */
const LeftSideBorder = () => <ThemedView backgroundColorRef="vexaloBrand" style={styles.edge} />;

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.s,
    height: 64,
    overflow: 'hidden',
    paddingLeft: SPACING.m + COLORED_SIDE_WIDTH,
    paddingRight: SPACING.m,
  },
  texts: { flex: 1, gap: SPACING.xxs },
  edge: { bottom: 0, left: 0, position: 'absolute', top: 0, width: COLORED_SIDE_WIDTH },
});
