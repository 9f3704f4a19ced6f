import { StyleSheet } from 'react-native';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { DealerRecord } from '@/records/cards';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { ellipsizeAt } from '@/utils/texts';

interface PrivateOfferInfoProps {
  /** When it was accepted. */
  endingDate?: string | null;
  sender?: DealerRecord;
  receiver?: DealerRecord;
}

const LONGEST_NAME = 20;

/** Who trades with whom. */
export const PrivateOfferInfo = ({ endingDate, sender, receiver }: PrivateOfferInfoProps) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const [from, to] = [sender, receiver].map((manager) => ellipsizeAt(manager?.Nickname, LONGEST_NAME));
  return (
    <ThemedView style={styles.tile}>
      <Title size="small">{write('market.tradeBetween')}</Title>
      <Label>{`${from} -> (${to})`}</Label>
      {!!endingDate && (
        <Body size="small" colorRef="onSurfaceVariant" style={styles.date}>
          {`${write('market.offerAcceptedOn')}\n${getDate(endingDate, fullDateLocalized)}`}
        </Body>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  date: { textAlign: 'center' },
});
