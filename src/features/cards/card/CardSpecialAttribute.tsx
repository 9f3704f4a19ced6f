import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { hasText } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardInfoRecord } from '@/records/cards';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** What makes a card rarer than its scarcity; nothing for an ordinary one. */
export const CardSpecialAttribute = ({ cardInfo }: { cardInfo?: CardInfoRecord['info'] }) => {
  const translate = useTranslate();
  const write = useWrite();
  const {
    firstSerialNumber = 0,
    shirtMatchingSerialNumber = 0,
    specialEdition = 0,
  } = cardInfo?.collection_metadata ?? {};
  const name = cardInfo?.card.CardEdition ?? '';
  const key = `card.edition.${name}`;
  const edition = [
    hasText(key) ? translate(key) : name.replaceAll('_', ' '),
    translate('gallery.collections.breakdown.specialLegend'),
  ];
  const attributes = [
    { value: firstSerialNumber, tag: 'serial', legend: translate('gallery.collections.breakdown.serialLegend') },
    {
      value: shirtMatchingSerialNumber,
      tag: 'jerseyMint',
      legend: translate('gallery.collections.breakdown.jerseyMintLegend'),
    },
    { value: specialEdition, tag: 'special', legend: edition.filter(Boolean).join(' ') },
  ] as const;
  const own = attributes.filter(({ value }) => value > 0);
  if (!own.length) return null;
  return (
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.box}>
      <View style={styles.row}>
        <Icon name="Star" width={12} />
        <Label size="large">{write('gallery.collections.specialAttributes')}</Label>
      </View>
      <View style={styles.row}>
        {own.map(({ tag }) => (
          <DefaultTag key={tag} emphasizedTransparent label={write(`gallery.collections.breakdown.${tag}`)} />
        ))}
      </View>
      <Divider />
      <View style={styles.row}>
        <Body size="small" colorRef="onSurfaceVariant" style={styles.legend}>
          {upperFirst(own.map(({ legend }) => legend).join(', '))}
        </Body>
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: {
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.m,
    marginTop: SPACING.l,
    paddingBottom: SPACING.s,
    paddingTop: SPACING.l,
  },
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.s, paddingHorizontal: SPACING.m },
  legend: { flexShrink: 1 },
});
