import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LineupBuilderPlayerPositions } from '@/constants/positions';
import { LINEUP_CARD_PADDING_TOP } from '@/features/lineupBuilder/lineupCardsLayout';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { cardBrowsed } from '@/store/lineupSuggestion/lineupSuggestionSlice';
import {
  selectNextSuggestionCardIdForPosition,
  selectPreviousSuggestionCardIdForPosition,
} from '@/store/lineupSuggestion/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CARD_WIDTH_TO_HEIGHT_RATIO } from '@/theme/playerSizes';
import { ACTIVE_OPACITIES, BORDER_RADIUS, DEFAULT_ICON_WIDTH, getHitSlop, SPACING } from '@/theme/sizes';
import { OVERLAY_ICONS_Z_INDEX } from './suggestionSizes';
import { useCardFrontIsMounted } from './useCardFrontIsMounted';

const LENGTH = 40;
/** On small cards the middle of the picture is too near to the captain's mark. */
const BELOW_CAPTAIN = SPACING.xxs + DEFAULT_ICON_WIDTH;
/** So long the arrows rest after a press, until the card lies there. */
const REST_MS = 800;

interface BrowseCardsOverlayProps {
  position: string;
  playerPictureWidth: number;
}

/** The arrows that lead through the cards for a football position. */
export const BrowseCardsOverlay = ({ position: slot, playerPictureWidth }: BrowseCardsOverlayProps) => {
  const position = slot as LineupBuilderPlayerPositions;
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isFrontMounted = useCardFrontIsMounted();
  const previous = useAppSelector((state) => selectPreviousSuggestionCardIdForPosition(state, position));
  const next = useAppSelector((state) => selectNextSuggestionCardIdForPosition(state, position));
  const [isResting, setIsResting] = useState(false);
  useEffect(() => {
    if (!isResting) return undefined;
    const timer = setTimeout(() => setIsResting(false), REST_MS);
    return () => clearTimeout(timer);
  }, [isResting]);
  if (!isFrontMounted) return null;

  const name = translate(`playerPositions.${position.toLowerCase() as Lowercase<typeof position>}`, { count: 1 });
  const arrow = (direction: 'previous' | 'next', newCardId?: string) => (
    <ThemedTouchableOpacity
      role="button"
      aria-label={write(`app.${direction}Card`, { position: name })}
      disabled={!newCardId || isResting}
      activeOpacity={ACTIVE_OPACITIES.middle}
      hitSlop={getHitSlop(LENGTH)}
      onPress={() => {
        if (newCardId) dispatch(cardBrowsed({ newCardId, position, unshiftCard: direction === 'previous' }));
        setIsResting(true);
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
  const middle = (pictureHeight - LENGTH) / 2 + LINEUP_CARD_PADDING_TOP;
  return (
    <View style={[styles.arrows, { top: Math.max(middle, BELOW_CAPTAIN) }]}>
      {arrow('previous', previous)}
      {arrow('next', next)}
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
  arrow: { alignItems: 'center', height: LENGTH, justifyContent: 'center', opacity: 0.9, width: LENGTH },
  previous: { borderBottomRightRadius: BORDER_RADIUS.fullCircle, borderTopRightRadius: BORDER_RADIUS.fullCircle },
  next: { borderBottomLeftRadius: BORDER_RADIUS.fullCircle, borderTopLeftRadius: BORDER_RADIUS.fullCircle },
});
