import { StyleSheet, View } from 'react-native';
import type { TransactionTypes } from '@/constants/market';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { singleLineCropped } from '@/theme/fonts';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';
import { CardSerial } from './CardSerial';
import { TransactionTag } from './TransactionTag';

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

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 56, width: '100%' },
  left: { flex: 1, gap: SPACING.xxs },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  name: { flexShrink: 1 },
  right: { alignItems: 'flex-end', gap: SPACING.xxs },
});
