import { useEffect } from 'react';
import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { selectGameweekCenterSelectedTab } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { GAMEWEEK_CENTER_TOP_OFFSET as SLIDE_DISTANCE } from '@/theme/gameweekCenterSizes';

/**
 * Slides the header up while the list is scrolled, until only the tabs are visible. The list has to write its scroll
 * position to `gameweekCenterScrollY`.
 */
export const useAnimatedGWCenterHeader = () => {
  const selectedTab = useAppSelector(selectGameweekCenterSelectedTab);
  const gameweekCenterScrollY = useSharedValue(0);
  // Show the whole header again, because the list of a newly opened tab starts at the top.
  useEffect(() => gameweekCenterScrollY.set(0), [gameweekCenterScrollY, selectedTab]);

  const firstLineOpacityAnim = useAnimatedStyle(() => ({
    opacity: interpolate(gameweekCenterScrollY.get(), [0, SLIDE_DISTANCE / 2], [1, 0], Extrapolation.CLAMP),
  }));
  const verticalShiftAnim = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          gameweekCenterScrollY.get(),
          [0, SLIDE_DISTANCE],
          [0, -SLIDE_DISTANCE],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return { firstLineOpacityAnim, gameweekCenterScrollY, verticalShiftAnim };
};
