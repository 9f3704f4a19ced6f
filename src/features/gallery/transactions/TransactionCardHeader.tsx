import { StyleSheet, View } from 'react-native';
import { TransactionTypes } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useWrite } from '@/hooks/useWrite';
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
  /** An ISO text. */
  date?: string | null;
  /** None for a trade: it is about several. */
  card?: CardRecord;
  sport?: PlayerRecord['Sport'];
  type: TransactionTypes;
  /** How it came about. */
  subType: string;
}

export const TransactionCardHeader = ({ title, date, card, sport, type, subType }: TransactionCardHeaderProps) => {
  const getDate = useGetLocalizedDate();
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
            {getDate(date, fullDateLocalized)}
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

interface Look {
  label: TextKey;
  graphicColorRef: ColorToken;
  graphicBackgroundColorRef: ColorToken;
}
const ACQUISITION: Look = {
  label: 'gallery.transactions.purchase',
  graphicColorRef: 'qualityScaleExcellentOnDimQualityContainerFixed',
  graphicBackgroundColorRef: 'qualityScaleExcellentQualityContainerDimFixed',
};
const LOOKS: Partial<Record<TransactionTypes, Look>> = {
  [TransactionTypes.Purchase]: ACQUISITION,
  [TransactionTypes.Auction]: ACQUISITION,
  [TransactionTypes.Reward]: ACQUISITION,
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

/** What the transaction was for the manager. */
const TransactionTag = ({ type }: { type: TransactionTypes }) => {
  const write = useWrite();
  const look = LOOKS[type];
  if (!look) return null;
  const { label, ...colors } = look;
  return <DefaultTag small label={write(label)} {...colors} />;
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 56, width: '100%' },
  left: { flex: 1, gap: SPACING.xxs },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
  right: { alignItems: 'flex-end', gap: SPACING.xxs },
});
