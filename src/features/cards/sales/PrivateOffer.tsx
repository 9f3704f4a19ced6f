import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import type { OfferDetailsRecord } from '@/records/cards';
import { SPACING } from '@/theme/sizes';
import { asList } from '@/utils/asList';
import { PrivateOfferDetails } from './PrivateOfferDetails';
import { PrivateOfferInfo } from './PrivateOfferInfo';

interface PrivateOfferProps {
  offer: OfferDetailsRecord;
  closeModal: () => void;
}

/** What one manager offers another in person: both give cards, money or both. */
export const PrivateOffer = ({ offer: details, closeModal }: PrivateOfferProps) => {
  const { offer, manager_sending: sender, manager_receiving: receiver } = details;
  const write = useWrite();
  return (
    <View style={styles.sheet}>
      <BottomSheetHeader displayDragIndicator title={write('market.offerDetails')} closeBottomSheet={closeModal} />
      <SheetScrollView contentContainerStyle={styles.trade}>
        <PrivateOfferInfo endingDate={offer.AcceptationDate} sender={sender} receiver={receiver} />
        <PrivateOfferDetails manager={sender} players={asList(details.players_sent)} totalOffer={details.sent_value} />
        <View style={styles.swap}>
          <Icon name="SwapVert" width={38} />
        </View>
        <PrivateOfferDetails
          manager={receiver}
          players={asList(details.players_received)}
          totalOffer={details.received_value}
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
