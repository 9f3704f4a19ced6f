import {
  CardStyleInterpolators,
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { isAndroidBefore10, isIos } from '@/platform/operatingSystem';
import { layout, MODAL_GESTURE_RESPONSE_DISTANCE, MODAL_PUSH_TRANSITION_DELAY } from '@/theme/sizes';

/** Slides up from the bottom, while what lies below goes darker. */
const slideOverDimmed: StackCardStyleInterpolator = (card) => ({
  ...CardStyleInterpolators.forVerticalIOS(card),
  overlayStyle: { opacity: card.current.progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.3] }) },
});

/** What lies below stays visible. */
const overlay: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
  cardStyleInterpolator: slideOverDimmed,
  cardOverlayEnabled: true,
  cardStyle: { flex: 1 },
  gestureDirection: 'vertical',
};

/** How a route comes, lies and goes. */
export const PRESENTATIONS = {
  /** A page of a tab: what lies below is not seen. */
  page: { presentation: 'card' },
  /** A page above the tabs. */
  screen: {
    presentation: 'card',
    ...(isAndroidBefore10 ? { gestureEnabled: true, gestureDirection: 'vertical' } : undefined),
  },
  /** Closed by its own button alone, since fingers move along what it shows. */
  graph: { presentation: 'card', animation: isIos ? 'none' : 'default', gestureEnabled: false },
  /** Closed by a swipe down from its top: further down the swipe scrolls. */
  filters: { ...overlay, gestureEnabled: true, gestureResponseDistance: MODAL_GESTURE_RESPONSE_DISTANCE },
  /** Closed by a swipe down from anywhere. */
  modal: {
    ...overlay,
    gestureEnabled: true,
    gestureResponseDistance: layout.height,
    gestureVelocityImpact: 1, // most are low: a finger has little way to go
  },
  /** No swipe closes it. */
  notice: { ...overlay, gestureEnabled: false },
  /** For every screen with `useBottomSheetInModal`: the sheet moves and dims by itself. The route waits for it to go. */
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
