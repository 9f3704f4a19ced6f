import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { LINEUP_CARD_PADDING_TOP } from '@/features/lineupBuilder/lineupCardsLayout';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { cardBrowsed } from '@/store/lineupSuggestion/lineupSuggestionSlice';
import {
  selectNextSuggestionCardIdForPosition,
  selectPreviousSuggestionCardIdForPosition,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { BORDER_RADIUS, DEFAULT_ICON_WIDTH, getHitSlop, SPACING } from '@/theme/sizes';
import { OVERLAY_ICONS_Z_INDEX } from './suggestionSizes';
import { useCardFrontIsMounted } from './useCardFrontIsMounted';

const ARROW_SIZE = 40;
/** Minimum distance from the top, which keeps the arrows below the captain badge on small cards. */
const MIN_ARROWS_TOP = SPACING.xxs + DEFAULT_ICON_WIDTH;
/** How long the arrows are disabled after a tap. */
const ARROW_COOLDOWN_MS = 800;

interface BrowseCardsOverlayProps {
  position: string;
  playerPictureWidth: number;
}

/** Arrows for browsing the suggested cards of a football position. */
export const BrowseCardsOverlay = ({ position: slot, playerPictureWidth }: BrowseCardsOverlayProps) => {
  const position = slot as LineupBuilderPlayerPositions;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const isOverlayShown = useCardFrontIsMounted();
  const previousCardId = useAppSelector((state) => selectPreviousSuggestionCardIdForPosition(state, position));
  const nextCardId = useAppSelector((state) => selectNextSuggestionCardIdForPosition(state, position));
  const [isCoolingDown, setIsCoolingDown] = useState(false);
  useEffect(() => {
    if (!isCoolingDown) return undefined;
    const timer = setTimeout(() => setIsCoolingDown(false), ARROW_COOLDOWN_MS);
    return () => clearTimeout(timer);
  }, [isCoolingDown]);
  if (!isOverlayShown) return null;

  const positionName = translate(`playerPositions.${position.toLowerCase() as Lowercase<typeof position>}`, {
    count: 1,
  });
  const renderArrow = (direction: 'previous' | 'next', newCardId?: string) => (
    <ThemedTouchableOpacity
      role="button"
      aria-label={t(`app.${direction}Card`, { position: positionName })}
      disabled={!newCardId || isCoolingDown}
      hitSlop={getHitSlop(ARROW_SIZE)}
      onPress={() => {
        if (newCardId) dispatch(cardBrowsed({ newCardId, position, unshiftCard: direction === 'previous' }));
        setIsCoolingDown(true);
      }}
      style={[styles.arrow, styles[direction]]}
    >
      <Icon
        name={direction === 'previous' ? 'ArrowCircleLeft' : 'ArrowCircleRight'}
        colorRef={newCardId ? 'primary' : 'onSurface'}
      />
    </ThemedTouchableOpacity>
  );
  const pictureHeight = playerPictureWidth * CARD_WIDTH_TO_HEIGHT_RATIO;
  const centeredTop = (pictureHeight - ARROW_SIZE) / 2 + LINEUP_CARD_PADDING_TOP;
  return (
    <View style={[styles.arrows, { top: Math.max(centeredTop, MIN_ARROWS_TOP) }]}>
      {renderArrow('previous', previousCardId)}
      {renderArrow('next', nextCardId)}
    </View>
  );
};

const styles = StyleSheet.create({
  arrows: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    left: SPACING.s,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: SPACING.s,
    zIndex: OVERLAY_ICONS_Z_INDEX,
  },
  arrow: { alignItems: 'center', height: ARROW_SIZE, justifyContent: 'center', opacity: 0.9, width: ARROW_SIZE },
  previous: { borderBottomRightRadius: BORDER_RADIUS.fullCircle, borderTopRightRadius: BORDER_RADIUS.fullCircle },
  next: { borderBottomLeftRadius: BORDER_RADIUS.fullCircle, borderTopLeftRadius: BORDER_RADIUS.fullCircle },
});
