import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import type { OfferDetailsRecord } from '@/records/cards';
import { SPACING } from '@/theme/sizes';
import { toArray } from '@/utils/toArray';
import { PrivateOfferDetails } from './PrivateOfferDetails';
import { PrivateOfferInfo } from './PrivateOfferInfo';

interface PrivateOfferProps {
  offer: OfferDetailsRecord;
  closeModal: () => void;
}

/** A trade in which two managers exchange cards, money or both. */
export const PrivateOffer = ({ offer: offerDetails, closeModal }: PrivateOfferProps) => {
  const { offer, manager_sending: sender, manager_receiving: receiver } = offerDetails;
  const t = useT();
  return (
    <View style={styles.sheet}>
      <BottomSheetHeader displayDragIndicator title={t('market.offerDetails')} closeBottomSheet={closeModal} />
      <SheetScrollView contentContainerStyle={styles.trade}>
        <PrivateOfferInfo endingDate={offer.AcceptationDate} sender={sender} receiver={receiver} />
        <PrivateOfferDetails
          manager={sender}
          players={toArray(offerDetails.players_sent)}
          totalOffer={offerDetails.sent_value}
        />
        <View style={styles.swap}>
          <Icon name="SwapVert" width={38} />
        </View>
        <PrivateOfferDetails
          manager={receiver}
          players={toArray(offerDetails.players_received)}
          totalOffer={offerDetails.received_value}
        />
      </SheetScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  trade: { gap: SPACING.s, paddingVertical: SPACING.l },
  swap: { alignItems: 'center' },
});
