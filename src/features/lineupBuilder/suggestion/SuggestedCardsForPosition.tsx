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
import { stackCards, type StackedCard } from './stackedCards';
import { SuggestedCard } from './SuggestedCard';
import { SuggestedCardOverlay } from './SuggestedCardOverlay';

const IN_MS = 500;
const OUT_MS = 1000;

interface SlideInLineupCardProps {
  card: StackedCard;
  isShown: boolean;
  width: number;
  onGone: () => void;
  children: ReactNode;
}

/** Comes from the right, and goes there. */
const SlideInLineupCard = ({ card: { order, motion }, isShown, width, onGone, children }: SlideInLineupCardProps) => {
  useEffect(() => {
    if (motion !== 'out') return undefined;
    const timer = setTimeout(onGone, OUT_MS);
    return () => clearTimeout(timer);
  }, [motion, onGone]);
  const away = { transform: [{ translateX: width }] };
  const here = { transform: [{ translateX: 0 }] };
  const slide = {
    none: undefined,
    in: { animationName: { from: away, to: here }, animationDuration: IN_MS },
    out: { animationName: { from: here, to: away }, animationDuration: OUT_MS },
  }[motion];
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        styles.card,
        { pointerEvents: isShown ? 'auto' : 'none', zIndex: order },
        slide && { ...slide, animationFillMode: 'both', animationTimingFunction: 'linear' },
      ]}
    >
      {children}
    </Animated.View>
  );
};

/** One slot of a suggested lineup: its card, and the way in which another one takes its place. */
export const SuggestedCardsForPosition = ({ position, ...sizes }: LineupCardSizes & { position: string }) => {
  const { lineupCardHeight: height, lineupCardWidth: width } = sizes;
  const isBaseball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBaseball;
  const isBrowsed = useAppSelector(selectFootballSuggestionType) === FootballSuggestionTypes.Browse;
  const history = useAppSelector((state) => selectLineupCardsIdsHistory(state, position));
  const [stack, setStack] = useState<readonly StackedCard[]>([]);
  const next = stackCards(stack, history);
  if (next !== stack) setStack(next);
  const shown = history.at(-1);
  return (
    <View style={[styles.slot, { height, width }]}>
      {!shown && (
        <LineupEmptySummaryCard
          invertColors={isBaseball}
          isSuggestion={!isBaseball}
          position={position}
          lineupSummaryCardHeight={height}
          lineupSummaryCardWidth={width}
        />
      )}
      {stack.map((card) => {
        const isShown = card.motion !== 'out' && card.cardId === shown;
        return (
          <SlideInLineupCard
            key={card.order}
            card={card}
            isShown={isShown}
            width={width}
            onGone={() => setStack((cards) => cards.filter(({ order }) => order !== card.order))}
          >
            <SuggestedCard {...sizes} cardId={card.cardId} position={position} />
            {isShown && !isBaseball && !isBrowsed && <SuggestedCardOverlay cardId={card.cardId} position={position} />}
          </SlideInLineupCard>
        );
      })}
      {!!shown && isBrowsed && <BrowseCardsOverlay position={position} playerPictureWidth={sizes.playerPictureWidth} />}
      <LineupCardDarkMask />
    </View>
  );
};

const styles = StyleSheet.create({
  slot: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden' },
  card: { left: 0, position: 'absolute', top: 0 },
});
