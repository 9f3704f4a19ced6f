import { Currencies } from '@/constants/currencies';
import { longLocalizedDate } from '@/constants/time';
import { DealerPicture } from '@/features/cards/card/DealerPicture';
import { DealRow } from '@/features/cards/card/DealRow';
import { UnknownPlayerSmall } from '@/features/cards/card/UnknownPlayerSmall';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { AuctionBidRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { isOfLastMonth } from '@/utils/dates';

interface BidCardProps {
  auctionBid: AuctionBidRecord;
  isFirst?: boolean;
  isLast?: boolean;
}

export const BidCard = ({ auctionBid, isFirst, isLast }: BidCardProps) => {
  const { bid, bid_price_fiat: fiat, manager } = auctionBid;
  const formatPrice = useFormatPrice();
  const formatDistance = useFormatDistanceToNowStrict();
  const getDate = useGetLocalizedDate();
  const currency = useAppSelector(selectMainCurrency);
  const price = currency === Currencies.eth ? Number(bid.Price) : fiat?.[currency];
  return (
    <DealRow
      isFirst={isFirst}
      isLast={isLast}
      picture={<DealerPicture uri={manager?.PictureUrl} Placeholder={UnknownPlayerSmall} />}
      name={manager?.Nickname}
      detail={
        isOfLastMonth(bid.CreationDate)
          ? formatDistance(bid.CreationDate)
          : getDate(bid.CreationDate, longLocalizedDate)
      }
      price={displayPriceOrDashes(formatPrice(price, currency))}
    />
  );
};
