import { useEffect } from 'react';
import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { selectGameweekCenterSelectedTab } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_TOP_OFFSET as COLLAPSED } from '@/theme/gameweekCenterSizes';

/** The header slides up to its tabs while the list under it scrolls by `gameweekCenterScrollY`. */
export const useAnimatedGWCenterHeader = () => {
  const tab = useAppSelector(selectGameweekCenterSelectedTab);
  const gameweekCenterScrollY = useSharedValue(0);
  // Another list begins at its top.
  useEffect(() => gameweekCenterScrollY.set(0), [gameweekCenterScrollY, tab]);

  const firstLineOpacityAnim = useAnimatedStyle(() => ({
    opacity: interpolate(gameweekCenterScrollY.get(), [0, COLLAPSED / 2], [1, 0], Extrapolation.CLAMP),
  }));
  const verticalShiftAnim = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(gameweekCenterScrollY.get(), [0, COLLAPSED], [0, -COLLAPSED], Extrapolation.CLAMP) },
    ],
  }));
  return { firstLineOpacityAnim, gameweekCenterScrollY, verticalShiftAnim };
};
