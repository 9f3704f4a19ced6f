import { LowercaseCardStatuses as Kinds } from '@/constants/cards';
import { Icon } from '@/kit/icons/Icon';
import type { CardMoveRecord } from '@/records/cards';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';

export const CARD_TRADE_MOVES: readonly Kinds[] = [Kinds.Trade];
/** Bought from the outside game itself. */
export const CARD_BUY_VEXALO_MOVES: readonly Kinds[] = [Kinds.Auction, Kinds.BundledAuction, Kinds.InstantBuy];
export const CARD_REWARD_MOVES: readonly Kinds[] = [Kinds.Reward, Kinds.Referral];
/** Bought from other managers. */
export const CARD_BUY_MOVES: readonly Kinds[] = [Kinds.SingleBuyOffer, Kinds.SingleSaleOffer, Kinds.DirectOffer];

const ICONS: readonly (readonly [readonly Kinds[], IconName])[] = [
  [CARD_TRADE_MOVES, 'SwapHoriz'],
  [CARD_BUY_VEXALO_MOVES, 'Vexalo'],
  [CARD_REWARD_MOVES, 'EmojiEvents'],
  [CARD_BUY_MOVES, 'Sell'],
];

/** Nothing for kinds such as packs. */
export const getCardMoveIcon = ({ type }: CardMoveRecord['move']) => {
  const name = ICONS.find(([kinds]) => kinds.includes(type))?.[1];
  return name && <Icon name={name} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />;
};
