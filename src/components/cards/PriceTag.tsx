import { StyleSheet } from 'react-native';
import { TAG_MEDIUM_HEIGHT } from '@/components/buttons/DefaultTag';
import { Icon, type IconName } from '@/components/icons/Icon';
import { Label } from '@/components/text/Label';
import { ThemedView } from '@/components/themed/ThemedView';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';

interface PriceTagProps {
  icon: IconName;
  /** Before the price. */
  label?: string;
  price: string;
}

/** What the owner of a card asks for it. */
export const PriceTag = ({ icon, label, price }: PriceTagProps) => (
  <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.pill}>
    <Icon name={icon} width={SMALL_ICON_WIDTH} />
    {!!label && <Label>{label}</Label>}
    <ThemedView backgroundColorRef="outlineVariant" style={styles.separator} />
    <Label>{displayPriceOrDashes(price)}</Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: TAG_MEDIUM_HEIGHT,
    paddingHorizontal: SPACING.xs,
  },
  separator: { height: '60%', width: 1 },
});
