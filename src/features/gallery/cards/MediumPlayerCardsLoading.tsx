import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { MEDIUM_PLAYER_CARD_HEIGHT, MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT } from './cardSizes';

export const MediumPlayerCardsLoading = () => (
  <SkeletonColumn count={4} height={MEDIUM_PLAYER_CARD_HEIGHT} gap={MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT} />
);
