import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { isIos } from '@/platform/operatingSystem';
import { layout, MODAL_GESTURE_RESPONSE_DISTANCE, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';

/** Slides a screen up from the bottom and dims the screen below. */
const slideUpAndDim: StackCardStyleInterpolator = (cardProps) => ({
  ...CardStyleInterpolators.forVerticalIOS(cardProps),
  overlayStyle: { opacity: cardProps.current.progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.3] }) },
});

/** Options of a screen that leaves the screen below visible. */
const overlayOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
  cardStyleInterpolator: slideUpAndDim,
  cardOverlayEnabled: true,
  cardStyle: { flex: 1 },
  gestureDirection: 'vertical',
};

/** Screen options for each way to present a route, such as its animation and gestures. */
export const ROUTE_PRESENTATIONS = {
  /** A page inside of a tab. It hides the screen below. */
  page: { presentation: 'card' },
  /** A full-screen page above the tabs. */
  screen: { presentation: 'card' },
  /** A full-screen graph. Can't be closed with a swipe, because the user swipes along the graph. */
  graph: { presentation: 'card', animation: isIos ? 'none' : 'default', gestureEnabled: false },
  /**
   * An overlay that closes when the user swipes down from the top. Swipes that start further down scroll the content,
   * which must be in a `ScrollArea`.
   */
  filters: { ...overlayOptions, gestureEnabled: true, gestureResponseDistance: MODAL_GESTURE_RESPONSE_DISTANCE },
  /** An overlay that closes when the user swipes down from anywhere. */
  modal: {
    ...overlayOptions,
    gestureEnabled: true,
    gestureResponseDistance: layout.height,
    gestureVelocityImpact: 1, // most modals are so short that there is little room to swipe down
  },
  /** An overlay that can't be closed with a swipe. */
  notice: { ...overlayOptions, gestureEnabled: false },
  /**
   * A bottom sheet. Required for all screens that use `useBottomSheetInModal`. The sheet slides in and dims the screen
   * below by itself, so the route isn't animated. When the route closes, it is kept for a moment so that the sheet can
   * slide out.
   */
  sheet: {
    presentation: 'transparentModal',
    animation: 'default',
    cardStyleInterpolator: () => ({}),
    transitionSpec: {
      open: { animation: 'timing', config: { duration: 0 } },
      close: { animation: 'timing', config: { duration: MODAL_PUSH_TRANSITION_DELAY } },
    },
    gestureEnabled: false,
    cardOverlayEnabled: false,
    cardStyle: { flex: 1 },
  },
} satisfies Record<string, StackNavigationOptions>;
