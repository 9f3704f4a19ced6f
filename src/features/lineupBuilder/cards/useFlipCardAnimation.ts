import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppSelector, type RootState } from '@/store/store';

/** Whether the cards of a screen show their backs; left out, they never do. */
export type SelectShowCardBack = (state: RootState) => boolean;

const never = () => false;
const duration = 300;

/** All cards that read the same flag turn together. */
export const useFlipCardAnimation = (selectShowCardBack: SelectShowCardBack = never) => {
  const showCardBack = useAppSelector(selectShowCardBack);
  const turned = useSharedValue(0);
  useEffect(() => turned.set(withTiming(showCardBack ? 1 : 0, { duration })), [showCardBack, turned]);
  const flipStyle = useAnimatedStyle(() => ({
    opacity: 1 - turned.get(),
    transform: [{ rotateY: `${180 * turned.get()}deg` }],
  }));
  const flipStyleBack = useAnimatedStyle(() => ({
    opacity: turned.get(),
    transform: [{ rotateY: `${180 + 180 * turned.get()}deg` }],
  }));
  return { flipStyle, flipStyleBack, showCardBack };
};
