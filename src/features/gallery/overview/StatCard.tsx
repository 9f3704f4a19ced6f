import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { CardPictureButton, type CardWithPicture } from './CardPictureButton';

interface StatCardProps {
  title: string;
  /** If missing, an empty state is shown. */
  card?: CardWithPicture;
  value?: string;
  valueColorRef?: ColorRef;
  description?: string;
}

/** The gallery's top card for one stat, such as the largest price rise. */
export const StatCard = ({ title, card, value, valueColorRef = 'onSurface', description }: StatCardProps) => {
  const t = useT();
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
        <View style={styles.emptyState}>
          <XSEmptyState text={t('gallery.overview.noPlayers')} />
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
  emptyState: { flex: 1, justifyContent: 'center', width: '100%' },
});
