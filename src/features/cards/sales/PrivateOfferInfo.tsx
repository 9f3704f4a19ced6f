import { StyleSheet } from 'react-native';
import { fullDateLocalized } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { TraderRecord } from '@/records/cards';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { ellipsizeAt } from '@/utils/texts';

interface PrivateOfferInfoProps {
  /** When the offer was accepted. */
  endingDate?: string | null;
  sender?: TraderRecord;
  receiver?: TraderRecord;
}

const MAX_NAME_LENGTH = 20;

/** The two managers of a trade, and the date on which the offer was accepted. */
export const PrivateOfferInfo = ({ endingDate, sender, receiver }: PrivateOfferInfoProps) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const [senderName, receiverName] = [sender, receiver].map((manager) =>
    ellipsizeAt(manager?.Nickname, MAX_NAME_LENGTH),
  );
  return (
    <ThemedView style={styles.tile}>
      <Title size="small">{t('market.tradeBetween')}</Title>
      <Label>{`${senderName} -> (${receiverName})`}</Label>
      {!!endingDate && (
        <Body size="small" colorRef="onSurfaceVariant" style={styles.date}>
          {`${t('market.offerAcceptedOn')}\n${formatDate(endingDate, fullDateLocalized)}`}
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
