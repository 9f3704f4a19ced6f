import { CardImage } from '@/components/players/CardImage';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { useIsScreenReaderOn } from '@/platform/screenReader';
import { useGetCardInfoQuery } from '@/store/cards/cardsApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';

export interface CardWithPicture {
  TokenId: string;
  PictureUrl?: string;
}
interface CardPictureButtonProps {
  card: CardWithPicture;
  width: number;
  /** Text that screen readers read out after the player's name. */
  label: string;
}

/** A card's picture. Tapping it opens the card. */
export const CardPictureButton = ({ card: { TokenId, PictureUrl }, width, label }: CardPictureButtonProps) => {
  const push = useNavigationPush();
  const vexaloSlug = useAppSelector(selectVexaloSlug);
  // The player's name is only visible in the picture, so it is fetched for screen readers.
  const isScreenReaderOn = useIsScreenReaderOn();
  const { currentData } = useGetCardInfoQuery(
    { cardId: TokenId, vexaloSlug },
    { skip: !isScreenReaderOn || !PictureUrl },
  );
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
