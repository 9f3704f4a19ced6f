import { CardImage } from '@/components/players/CardImage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';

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
  if (!PictureUrl) return null;
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-label={label}
      backgroundColorRef="transparent"
      onPress={() => push('Card', { cardId: TokenId })}
    >
      <CardImage uri={PictureUrl} width={width} />
    </ThemedTouchableOpacity>
  );
};
