import { CardImage } from '@/components/players/CardImage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { useIsReadOut } from '@/platform/screenReader';
import { useGetCardInfoQuery } from '@/store/cards/cardsApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';

export interface PicturedCard {
  TokenId: string;
  PictureUrl?: string;
}
interface CardPictureButtonProps {
  card: PicturedCard;
  width: number;
  /** What a screen reader says. */
  label: string;
}

/** A card's picture, which opens the card. */
export const CardPictureButton = ({ card: { TokenId, PictureUrl }, width, label }: CardPictureButtonProps) => {
  const push = useNavigationPush();
  const vexaloSlug = useAppSelector(selectVexaloSlug);
  // The picture alone tells whose card it is.
  const isReadOut = useIsReadOut();
  const { currentData } = useGetCardInfoQuery({ cardId: TokenId, vexaloSlug }, { skip: !isReadOut || !PictureUrl });
  if (!PictureUrl) return null;
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={[currentData?.info.player?.DisplayName, label].filter(Boolean).join(', ')}
      backgroundColorRef="transparent"
      onPress={() => push('Card', { cardId: TokenId })}
    >
      <CardImage uri={PictureUrl} width={width} />
    </ThemedTouchableOpacity>
  );
};
