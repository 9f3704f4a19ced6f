import { DealerPicture } from '@/components/cards/DealerPicture';
import { DealRow } from '@/components/cards/DealRow';
import { LowercaseCardStatuses as Kinds } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrNothing } from '@/i18n/displayValues';
import { hasText } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import type { CardMoveRecord } from '@/records/cards';
import { useAppSelector } from '@/store/store';
import { selectMainCurrency } from '@/store/user/selectors';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

interface CardMoveLineProps {
  fullCardMove: CardMoveRecord;
  isFirst: boolean;
  isLast: boolean;
}

/** How a card came to one of its owners. */
export const CardMoveLine = ({ fullCardMove, isFirst, isLast }: CardMoveLineProps) => {
  const { move, manager_receiving: manager } = fullCardMove;
  const write = useWrite();
  const formatPrice = useFormatPrice();
  const formatDistance = useFormatDistanceToNowStrict();
  const currency = useAppSelector(selectMainCurrency);
  const kind = `card.moveDescriptionShort.${move.type}`;
  // What came without a price cost nothing; one that is not known in the manager's currency is left out.
  const price = move.price ? move[currency === Currencies.eth ? 'price' : currency] : 0;
  return (
    <DealRow
      isFirst={isFirst}
      isLast={isLast}
      picture={<DealerPicture uri={manager?.PictureUrl} />}
      name={manager?.Nickname}
      icon={getCardMoveIcon(move)}
      detail={hasText(kind) ? write(kind) : ''}
      price={
        CARD_REWARD_MOVES.includes(move.type) ? write('card.free') : displayPriceOrNothing(formatPrice(price, currency))
      }
      time={formatDistance(move.date)}
    />
  );
};

const CARD_TRADE_MOVES: readonly Kinds[] = [Kinds.Trade];
/** Bought from the outside game itself. */
const CARD_BUY_VEXALO_MOVES: readonly Kinds[] = [Kinds.Auction, Kinds.BundledAuction, Kinds.InstantBuy];
const CARD_REWARD_MOVES: readonly Kinds[] = [Kinds.Reward, Kinds.Referral];
/** Bought from other managers. */
const CARD_BUY_MOVES: readonly Kinds[] = [Kinds.SingleBuyOffer, Kinds.SingleSaleOffer, Kinds.DirectOffer];

const ICONS: readonly (readonly [readonly Kinds[], IconName])[] = [
  [CARD_TRADE_MOVES, 'SwapHoriz'],
  [CARD_BUY_VEXALO_MOVES, 'Vexalo'],
  [CARD_REWARD_MOVES, 'EmojiEvents'],
  [CARD_BUY_MOVES, 'Sell'],
];

/** Nothing for kinds such as packs. */
const getCardMoveIcon = ({ type }: CardMoveRecord['move']) => {
  const name = ICONS.find(([kinds]) => kinds.includes(type))?.[1];
  return name && <Icon name={name} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />;
};
