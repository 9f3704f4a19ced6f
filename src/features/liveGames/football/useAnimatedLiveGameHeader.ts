import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { fonts } from '@/theme/fonts';
import {
  HEADER_HEIGHT,
  HEADER_PADDING_TOP,
  SMALL_HEADER_HEIGHT,
  SMALL_HEADER_PADDING_TOP,
} from '@/theme/liveGameSizes';
import { ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';

/** Scroll distance over which the header shrinks. */
const SCROLL_SIZE = 50;
const HEADER_WIDTH_WITHOUT_BUTTONS = layout.width - 2 * ICON_BUTTON_LENGTH;

/**
 * Returns styles that shrink the header while the content below it scrolls. The tabs' scroll views have to write their
 * scroll position to `scrollY`.
 */
export const useAnimatedLiveGameHeader = () => {
  const scrollY = useSharedValue(0);

  const heightAnim = useAnimatedStyle(() => ({
    height:
      layout.topInset +
      interpolate(scrollY.get(), [0, SCROLL_SIZE], [HEADER_HEIGHT, SMALL_HEADER_HEIGHT], Extrapolation.CLAMP),
  }));
  const paddingTopAnim = useAnimatedStyle(() => ({
    paddingTop:
      layout.topInset +
      interpolate(scrollY.get(), [0, SCROLL_SIZE], [HEADER_PADDING_TOP, SMALL_HEADER_PADDING_TOP], Extrapolation.CLAMP),
  }));
  const widthAnim = useAnimatedStyle(() => ({
    width: interpolate(
      scrollY.get(),
      [0, SCROLL_SIZE],
      [Math.round(HEADER_WIDTH_WITHOUT_BUTTONS), Math.round(HEADER_WIDTH_WITHOUT_BUTTONS / 2) + SPACING.s],
      Extrapolation.CLAMP,
    ),
  }));
  const scoreFontSizeAnim = useAnimatedStyle(() => ({
    fontSize: interpolate(scrollY.get(), [0, SCROLL_SIZE], [fonts.sizes.xxl, fonts.sizes.m], Extrapolation.CLAMP),
  }));
  const opacityAnim = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, SCROLL_SIZE + 1], [1, 0], Extrapolation.CLAMP),
  }));
  const smallOpacityAnim = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [SCROLL_SIZE / 2, SCROLL_SIZE + 1], [0, 1], Extrapolation.CLAMP),
  }));
  return {
    scrollY,
    header: { heightAnim, paddingTopAnim, widthAnim, scoreFontSizeAnim, opacityAnim, smallOpacityAnim },
  };
};
export type AnimatedHeaderStyles = ReturnType<typeof useAnimatedLiveGameHeader>['header'];
