import { Currencies } from '@/constants/currencies';
import { longLocalizedDate } from '@/constants/time';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import type { AuctionBidRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import { isWithinLastMonth } from '@/utils/dates';
import { DealRow } from './DealRow';
import { TraderPicture } from './TraderPicture';
import { UnknownPlayerSmall } from './UnknownPlayerSmall';

interface BidCardProps {
  auctionBid: AuctionBidRecord;
  isFirst?: boolean;
  isLast?: boolean;
  /** Shows the time below the price instead of below the name. */
  compact?: boolean;
}

export const BidCard = ({ auctionBid, isFirst, isLast, compact = false }: BidCardProps) => {
  const { bid, bid_price_fiat: fiatPrices, manager } = auctionBid;
  const formatPrice = useFormatPrice();
  const formatDistanceToNow = useFormatDistanceToNowStrict();
  const getLocalizedDate = useGetLocalizedDate();
  const currency = useAppSelector(selectMainCurrency);
  const price = currency === Currencies.eth ? Number(bid.Price) : fiatPrices?.[currency];
  const time = isWithinLastMonth(bid.CreationDate)
    ? formatDistanceToNow(bid.CreationDate)
    : getLocalizedDate(bid.CreationDate, longLocalizedDate);
  return (
    <DealRow
      compact={compact}
      isFirst={isFirst}
      isLast={isLast}
      picture={<TraderPicture small={compact} uri={manager?.PictureUrl} Placeholder={UnknownPlayerSmall} />}
      name={manager?.Nickname}
      {...(compact ? { time } : { detail: time })}
      price={displayPriceOrDashes(formatPrice(price, currency))}
    />
  );
};
