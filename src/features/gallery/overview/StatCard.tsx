import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { CardPictureButton, type PicturedCard } from './CardPictureButton';

interface StatCardProps {
  title: string;
  /** Nothing stands out without one. */
  card?: PicturedCard;
  value?: string;
  valueColorRef?: ColorRef;
  description?: string;
}

/** A card that stands out, and why. */
export const StatCard = ({ title, card, value, valueColorRef = 'onSurface', description }: StatCardProps) => {
  const write = useWrite();
  return (
    <ThemedView collapsable={false} style={styles.frame}>
      <View style={styles.title}>
        <Label size="large" style={styles.text} numberOfLines={2}>
          {title}
        </Label>
      </View>
      {card ? (
        <>
          <CardPictureButton card={card} width={60} label={`${title}, ${value}`} />
          <Title colorRef={valueColorRef}>{value}</Title>
          <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
            {description}
          </Label>
        </>
      ) : (
        <View style={styles.nothing}>
          <XSEmptyState text={write('gallery.overview.noPlayers')} />
        </View>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    flex: 1,
    gap: SPACING.xs,
    height: 220,
    padding: SPACING.s,
  },
  title: { height: 35, justifyContent: 'center' },
  text: { includeFontPadding: false, textAlign: 'center' },
  nothing: { flex: 1, justifyContent: 'center', width: '100%' },
});
