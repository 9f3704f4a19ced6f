import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppSelector, type RootState } from '@/store/store';

/** Selects whether a screen's cards show their backs. Without a selector, they always show their fronts. */
export type ShowCardBackSelector = (state: RootState) => boolean;

const selectFalse = () => false;
const FLIP_DURATION_MS = 300;

/** Returns the styles that flip a card. Cards with the same selector flip together. */
export const useFlipCardAnimation = (selectShowCardBack: ShowCardBackSelector = selectFalse) => {
  const showCardBack = useAppSelector(selectShowCardBack);
  const flipProgress = useSharedValue(0);
  useEffect(
    () => flipProgress.set(withTiming(showCardBack ? 1 : 0, { duration: FLIP_DURATION_MS })),
    [showCardBack, flipProgress],
  );
  const flipStyle = useAnimatedStyle(() => ({
    opacity: 1 - flipProgress.get(),
    transform: [{ rotateY: `${180 * flipProgress.get()}deg` }],
  }));
  const flipStyleBack = useAnimatedStyle(() => ({
    opacity: flipProgress.get(),
    transform: [{ rotateY: `${180 + 180 * flipProgress.get()}deg` }],
  }));
  return { flipStyle, flipStyleBack, showCardBack };
};
