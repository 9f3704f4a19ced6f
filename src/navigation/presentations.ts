import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { isAndroidBefore10, isIos } from '@/platform/operatingSystem';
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

/** The ways in which a route can be presented, with their animations and gestures. */
export const PRESENTATIONS = {
  /** A page inside of a tab. It hides the screen below. */
  page: { presentation: 'card' },
  /** A full-screen page above the tabs. */
  screen: {
    presentation: 'card',
    ...(isAndroidBefore10 ? { gestureEnabled: true, gestureDirection: 'vertical' } : undefined),
  },
  /** A full-screen graph. Only its button closes it, because the user swipes along the graph. */
  graph: { presentation: 'card', animation: isIos ? 'none' : 'default', gestureEnabled: false },
  /** Closes when the user swipes down from the top. Swipes that start further down scroll the content. */
  filters: { ...overlayOptions, gestureEnabled: true, gestureResponseDistance: MODAL_GESTURE_RESPONSE_DISTANCE },
  /** Closes when the user swipes down from anywhere. */
  modal: {
    ...overlayOptions,
    gestureEnabled: true,
    gestureResponseDistance: layout.height,
    gestureVelocityImpact: 1, // most modals are so low that there is little room to swipe down
  },
  /** Can't be closed with a swipe. */
  notice: { ...overlayOptions, gestureEnabled: false },
  /**
   * For all screens that use `useBottomSheetInModal`. The sheet has its own animation and dims the screen below. The
   * route isn't animated, and is only removed once the sheet has closed.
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
