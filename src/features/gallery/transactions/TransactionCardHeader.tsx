import { StyleSheet, View } from 'react-native';
import { TransactionTypes } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/sizes';
import type { ColorToken } from '@/theme/themeColors';
import { upperFirst } from '@/utils/upperFirst';
import { CardSerial } from './CardSerial';

export interface TransactionCardHeaderProps {
  title: string;
  /** ISO date string. */
  date?: string | null;
  /** Omitted for trades, because they can include several cards. */
  card?: CardRecord;
  sport?: PlayerRecord['Sport'];
  type: TransactionTypes;
  /** Translated text for how the transaction took place, such as "direct offer". */
  subType: string;
}

export const TransactionCardHeader = ({ title, date, card, sport, type, subType }: TransactionCardHeaderProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <View style={styles.title}>
          <Label size="large" style={styles.name} {...singleLineCropped}>
            {upperFirst(title)}
          </Label>
          {card && <CardSerial card={card} sport={sport} />}
        </View>
        {!!date && (
          <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
            {getLocalizedDate(date, fullDateLocalized)}
          </Body>
        )}
      </View>
      <View style={styles.right}>
        <TransactionTag type={type} />
        <Body size="small" colorRef="onSurfaceVariant" {...singleLineCropped}>
          {upperFirst(subType)}
        </Body>
      </View>
    </View>
  );
};

interface TagStyle {
  label: TextKey;
  graphicColorRef: ColorToken;
  graphicBackgroundColorRef: ColorToken;
}
const ACQUISITION_STYLE: TagStyle = {
  label: 'gallery.transactions.purchase',
  graphicColorRef: 'qualityScaleExcellentOnDimQualityContainerFixed',
  graphicBackgroundColorRef: 'qualityScaleExcellentQualityContainerDimFixed',
};
const TAG_STYLES: Partial<Record<TransactionTypes, TagStyle>> = {
  [TransactionTypes.Purchase]: ACQUISITION_STYLE,
  [TransactionTypes.Auction]: ACQUISITION_STYLE,
  [TransactionTypes.Reward]: ACQUISITION_STYLE,
  [TransactionTypes.Trade]: {
    label: 'gallery.transactions.trade',
    graphicColorRef: 'qualityScaleGoodOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleGoodQualityContainerDimFixed',
  },
  [TransactionTypes.Sale]: {
    label: 'gallery.transactions.sale',
    graphicColorRef: 'qualityScaleAverageGoodOnDimQualityContainerFixed',
    graphicBackgroundColorRef: 'qualityScaleAverageGoodQualityContainerDimFixed',
  },
};

/** Tag with the type of the transaction from the manager's point of view, such as a sale. */
const TransactionTag = ({ type }: { type: TransactionTypes }) => {
  const t = useT();
  const tagStyle = TAG_STYLES[type];
  if (!tagStyle) return null;
  const { label, ...tagColorRefs } = tagStyle;
  return <DefaultTag small label={t(label)} {...tagColorRefs} />;
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 56, width: '100%' },
  left: { flex: 1, gap: SPACING.xxs },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
  right: { alignItems: 'flex-end', gap: SPACING.xxs },
});
