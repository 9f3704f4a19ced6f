import { MediumPlayerCard } from '@/features/gallery/cards/MediumPlayerCard';
import { useGlobalEthToCurrencyFormatter } from '@/hooks/useGlobalEthToCurrencyFormatter';
import { useTranslate } from '@/hooks/useTranslate';
import type { OnSaleCardRecord } from '@/records/gallery';

/** A card that is for sale, with its asking price. */
export const OnSaleCard = ({ playerOnSale }: { playerOnSale: OnSaleCardRecord }) => {
  const translate = useTranslate();
  const formatPrice = useGlobalEthToCurrencyFormatter();
  const { card, player, player_status, avg5, avg20, l5, l20, bmp, r30, offer } = playerOnSale;
  return (
    <MediumPlayerCard
      card={card}
      player={player}
      playerAvailability={player_status}
      avg5={avg5}
      avg20={avg20}
      l5={l5}
      l20={l20}
      recentAverage={formatPrice(r30)}
      floor={formatPrice(bmp || undefined)}
      additionalTitle={translate('gallery.onSale.onSale')}
      additionalValue={formatPrice(offer?.ReceiveAmountInWei)}
    />
  );
};
