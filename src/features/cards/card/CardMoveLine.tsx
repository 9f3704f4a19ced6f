import { DealRow } from '@/components/cards/DealRow';
import { TraderPicture } from '@/components/cards/TraderPicture';
import { LowercaseCardStatuses as MoveType } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { useFormatDistanceToNowStrict } from '@/hooks/useFormatDistanceToNowStrict';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useT } from '@/hooks/useT';
import { displayPriceOrNothing } from '@/i18n/displayValues';
import { isTextKey } from '@/i18n/translate';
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

/** Shows how an owner acquired the card, when, and at what price. */
export const CardMoveLine = ({ fullCardMove, isFirst, isLast }: CardMoveLineProps) => {
  const { move, manager_receiving: manager } = fullCardMove;
  const t = useT();
  const formatPrice = useFormatPrice();
  const formatDistanceToNow = useFormatDistanceToNowStrict();
  const currency = useAppSelector(selectMainCurrency);
  const descriptionKey = `card.moveDescriptionShort.${move.type}`;
  // If the move has no `price`, no money was paid. If only the amount in the user's currency is missing, no price is
  // shown.
  const price = move.price ? move[currency === Currencies.eth ? 'price' : currency] : 0;
  return (
    <DealRow
      isFirst={isFirst}
      isLast={isLast}
      picture={<TraderPicture uri={manager?.PictureUrl} />}
      name={manager?.Nickname}
      icon={getCardMoveIcon(move)}
      detail={isTextKey(descriptionKey) ? t(descriptionKey) : ''}
      price={
        CARD_REWARD_MOVES.includes(move.type) ? t('card.free') : displayPriceOrNothing(formatPrice(price, currency))
      }
      time={formatDistanceToNow(move.date)}
    />
  );
};

const CARD_TRADE_MOVES: readonly MoveType[] = [MoveType.Trade];
const CARD_BUY_VEXALO_MOVES: readonly MoveType[] = [MoveType.Auction, MoveType.BundledAuction, MoveType.InstantBuy];
const CARD_REWARD_MOVES: readonly MoveType[] = [MoveType.Reward, MoveType.Referral];
/** Purchases from other managers. */
const CARD_BUY_MOVES: readonly MoveType[] = [MoveType.SingleBuyOffer, MoveType.SingleSaleOffer, MoveType.DirectOffer];

const MOVE_ICONS: readonly (readonly [readonly MoveType[], IconName])[] = [
  [CARD_TRADE_MOVES, 'SwapHoriz'],
  [CARD_BUY_VEXALO_MOVES, 'Vexalo'],
  [CARD_REWARD_MOVES, 'EmojiEvents'],
  [CARD_BUY_MOVES, 'Sell'],
];

/** Returns the icon for a move, or `undefined` for move types without one, such as packs. */
const getCardMoveIcon = ({ type }: CardMoveRecord['move']) => {
  const name = MOVE_ICONS.find(([types]) => types.includes(type))?.[1];
  return name && <Icon name={name} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />;
};
