import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FootballSuggestionTypes } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import type { LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import { LineupEmptySummaryCard } from '@/features/lineupBuilder/cards/LineupEmptySummaryCard';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { selectFootballSuggestionType, selectLineupCardsIdsHistory } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS } from '@/theme/sizes';
import { BrowseCardsOverlay } from './BrowseCardsOverlay';
import { LineupCardDarkMask } from './LineupCardDarkMask';
import { updateCardStack, type StackedCard } from './stackedCards';
import { SuggestedCard } from './SuggestedCard';
import { SuggestedCardOverlay } from './SuggestedCardOverlay';

const SLIDE_IN_MS = 500;
const SLIDE_OUT_MS = 1000;

interface SlideInLineupCardProps {
  card: StackedCard;
  isShown: boolean;
  width: number;
  onExited: () => void;
  children: ReactNode;
}

/** Slides a card in from the right or out to the right. */
const SlideInLineupCard = ({ card: { order, motion }, isShown, width, onExited, children }: SlideInLineupCardProps) => {
  useEffect(() => {
    if (motion !== 'out') return undefined;
    const timer = setTimeout(onExited, SLIDE_OUT_MS);
    return () => clearTimeout(timer);
  }, [motion, onExited]);
  const offscreenStyle = { transform: [{ translateX: width }] };
  const inPlaceStyle = { transform: [{ translateX: 0 }] };
  const slideAnimation = {
    none: undefined,
    in: { animationName: { from: offscreenStyle, to: inPlaceStyle }, animationDuration: SLIDE_IN_MS },
    out: { animationName: { from: inPlaceStyle, to: offscreenStyle }, animationDuration: SLIDE_OUT_MS },
  }[motion];
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        styles.card,
        { pointerEvents: isShown ? 'auto' : 'none', zIndex: order },
        slideAnimation && { ...slideAnimation, animationFillMode: 'both', animationTimingFunction: 'linear' },
      ]}
    >
      {children}
    </Animated.View>
  );
};

/** Renders the card in a slot of a suggested lineup. Cards slide in and out when they are replaced. */
export const SuggestedCardsForPosition = ({ position, ...cardSizes }: LineupCardSizes & { position: string }) => {
  const { lineupCardHeight: height, lineupCardWidth: width } = cardSizes;
  const isBaseball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBaseball;
  const isBrowseMode = useAppSelector(selectFootballSuggestionType) === FootballSuggestionTypes.Browse;
  const cardIdHistory = useAppSelector((state) => selectLineupCardsIdsHistory(state, position));
  const [stack, setStack] = useState<readonly StackedCard[]>([]);
  const nextStack = updateCardStack(stack, cardIdHistory);
  if (nextStack !== stack) setStack(nextStack);
  const shownCardId = cardIdHistory.at(-1);
  return (
    <View style={[styles.slot, { height, width }]}>
      {!shownCardId && (
        <LineupEmptySummaryCard
          invertColors={isBaseball}
          isSuggestion={!isBaseball}
          position={position}
          lineupSummaryCardHeight={height}
          lineupSummaryCardWidth={width}
        />
      )}
      {stack.map((card) => {
        const isShown = card.motion !== 'out' && card.cardId === shownCardId;
        return (
          <SlideInLineupCard
            key={card.order}
            card={card}
            isShown={isShown}
            width={width}
            onExited={() => setStack((cards) => cards.filter(({ order }) => order !== card.order))}
          >
            <SuggestedCard {...cardSizes} cardId={card.cardId} position={position} />
            {isShown && !isBaseball && !isBrowseMode && (
              <SuggestedCardOverlay cardId={card.cardId} position={position} />
            )}
          </SlideInLineupCard>
        );
      })}
      {!!shownCardId && isBrowseMode && (
        <BrowseCardsOverlay position={position} playerPictureWidth={cardSizes.playerPictureWidth} />
      )}
      <LineupCardDarkMask />
    </View>
  );
};

const styles = StyleSheet.create({
  slot: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  card: { left: 0, position: 'absolute', top: 0 },
});
