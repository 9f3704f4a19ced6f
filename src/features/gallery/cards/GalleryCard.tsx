import { useGetMarketPrice, useGetTradingAverage } from '@/hooks/useCardPrices';
import { useConvertAndFormatEthPrice } from '@/hooks/useConvertAndFormatEthPrice';
import { useLocale } from '@/hooks/useLocale';
import { useTranslate } from '@/hooks/useTranslate';
import { getCardAcquisition } from '@/i18n/cardAcquisition';
import type { GalleryCardRecord } from '@/records/gallery';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { MediumPlayerCard } from './MediumPlayerCard';

/** A card in the gallery. Shows the asking price if the card is on sale, otherwise how the manager acquired it. */
export const GalleryCard = ({ entry }: { entry: GalleryCardRecord }) => {
  const translate = useTranslate();
  const getMarketPrice = useGetMarketPrice();
  const getTradingAverage = useGetTradingAverage();
  const formatEthPrice = useConvertAndFormatEthPrice();
  const locale = useLocale();
  const currency = useAppSelector(selectMainCurrency);
  const { card, player, availability_status, avg5, avg20, l5, l20, bmp, r30, offer, price_info } = entry;
  const { title, value } = offer?.OfferId
    ? {
        title: translate('gallery.onSale.onSale'),
        value: formatEthPrice(offer.ReceiveAmountInWei, currency, price_info),
      }
    : getCardAcquisition(entry, currency, locale);
  return (
    <MediumPlayerCard
      card={card}
      player={player}
      playerAvailability={availability_status}
      avg5={avg5}
      avg20={avg20}
      l5={l5}
      l20={l20}
      recentAverage={getTradingAverage(r30)}
      floor={getMarketPrice(bmp)}
      additionalTitle={title}
      additionalValue={value}
    />
  );
};
