import { StyleSheet } from 'react-native';
import { displayNumberOrDash, displayPriceOrDashes } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine, getTwoLineProps } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT } from './cardSizes';

interface AdditionalDataProps {
  title: string;
  value?: string;
}

/** Shows how the manager acquired a card, or its price. Placed below the card's picture. */
export const AdditionalData = ({ title, value }: AdditionalDataProps) => (
  <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.box}>
    <Label size="small" colorRef="onSurfaceVariant" style={styles.title} {...getTwoLineProps(title)}>
      {upperFirst(title)}
    </Label>
    {!!value && (
      <Label size="large" {...singleLine}>
        {displayPriceOrDashes(displayNumberOrDash(value))}
      </Label>
    )}
  </ThemedView>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: MEDIUM_PLAYER_CARD_LAST_LINE_HEIGHT,
    justifyContent: 'center',
    padding: SPACING.xxs,
  },
  title: { textAlign: 'center' },
});
