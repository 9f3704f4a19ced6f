import { Currencies } from '@/constants/currencies';
import { longLocalizedDate } from '@/constants/time';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { AuctionBidRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { isOfLastMonth } from '@/utils/dates';
import { DealerPicture } from './DealerPicture';
import { DealRow } from './DealRow';
import { UnknownPlayerSmall } from './UnknownPlayerSmall';

interface BidCardProps {
  auctionBid: AuctionBidRecord;
  isFirst?: boolean;
  isLast?: boolean;
  /** The time stands below the price. */
  compact?: boolean;
}

export const BidCard = ({ auctionBid, isFirst, isLast, compact = false }: BidCardProps) => {
  const { bid, bid_price_fiat: fiat, manager } = auctionBid;
  const formatPrice = useFormatPrice();
  const formatDistance = useFormatDistanceToNowStrict();
  const getDate = useGetLocalizedDate();
  const currency = useAppSelector(selectMainCurrency);
  const price = currency === Currencies.eth ? Number(bid.Price) : fiat?.[currency];
  const time = isOfLastMonth(bid.CreationDate)
    ? formatDistance(bid.CreationDate)
    : getDate(bid.CreationDate, longLocalizedDate);
  return (
    <DealRow
      compact={compact}
      isFirst={isFirst}
      isLast={isLast}
      picture={<DealerPicture uri={manager?.PictureUrl} Placeholder={UnknownPlayerSmall} />}
      name={manager?.Nickname}
      {...(compact ? { time } : { detail: time })}
      price={displayPriceOrDashes(formatPrice(price, currency))}
    />
  );
};
