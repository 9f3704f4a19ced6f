import { Extrapolation, interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { fonts } from '@/theme/fonts';
import {
  HEADER_HEIGHT,
  HEADER_PADDING_TOP,
  SMALL_HEADER_HEIGHT,
  SMALL_HEADER_PADDING_TOP,
} from '@/theme/liveGameSizes';
import { ICON_BUTTON_LENGTH, layout, SPACING } from '@/theme/sizes';

/** How far a page is scrolled once the header is small. */
const SCROLL_SIZE = 50;
/** Between the two buttons. */
const WIDTH = layout.width - 2 * ICON_BUTTON_LENGTH;

/** The header grows smaller while a page under it scrolls; the pages write how far into `scrollY`. */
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
      [Math.round(WIDTH), Math.round(WIDTH / 2) + SPACING.s],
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
export type HeaderAnimation = ReturnType<typeof useAnimatedLiveGameHeader>['header'];
