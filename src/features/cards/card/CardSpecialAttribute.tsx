import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { CardInfoRecord } from '@/records/cards';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** Special attributes of a card, such as the first serial number. Renders nothing if the card has none. */
export const CardSpecialAttribute = ({ cardInfo }: { cardInfo?: CardInfoRecord['info'] }) => {
  const translate = useTranslate();
  const t = useT();
  const {
    firstSerialNumber = 0,
    shirtMatchingSerialNumber = 0,
    specialEdition = 0,
  } = cardInfo?.collection_metadata ?? {};
  const editionName = cardInfo?.card.CardEdition ?? '';
  const editionKey = `card.edition.${editionName}`;
  const editionWords = [
    isTextKey(editionKey) ? translate(editionKey) : editionName.replaceAll('_', ' '),
    translate('gallery.collections.breakdown.specialLegend'),
  ];
  const allAttributes = [
    { value: firstSerialNumber, tag: 'serial', legend: translate('gallery.collections.breakdown.serialLegend') },
    {
      value: shirtMatchingSerialNumber,
      tag: 'jerseyMint',
      legend: translate('gallery.collections.breakdown.jerseyMintLegend'),
    },
    { value: specialEdition, tag: 'special', legend: editionWords.filter(Boolean).join(' ') },
  ] as const;
  const cardAttributes = allAttributes.filter(({ value }) => value > 0);
  if (!cardAttributes.length) return null;
  return (
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.box}>
      <View style={styles.row}>
        <Icon name="Star" width={12} />
        <Label size="large">{t('gallery.collections.specialAttributes')}</Label>
      </View>
      <View style={styles.row}>
        {cardAttributes.map(({ tag }) => (
          <DefaultTag key={tag} emphasizedTransparent label={t(`gallery.collections.breakdown.${tag}`)} />
        ))}
      </View>
      <Divider />
      <View style={styles.row}>
        <Body size="small" colorRef="onSurfaceVariant" style={styles.legend}>
          {upperFirst(cardAttributes.map(({ legend }) => legend).join(', '))}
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
