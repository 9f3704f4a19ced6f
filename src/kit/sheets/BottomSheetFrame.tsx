import Sheet, {
  ANIMATION_CONFIGS,
  BottomSheetBackdrop,
  BottomSheetFooter,
  useBottomSheetInternal,
  type BottomSheetBackdropProps,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { createContext, use, useEffect, type ReactNode, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { makeMutable, ReduceMotion } from 'react-native-reanimated';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isAndroid } from '@/platform/operatingSystem';
import { SheetFocusTrap } from '@/platform/SheetFocusTrap';
import { layout, BOTTOM_SHEET_MAX_HEIGHT, BOTTOM_SHEET_TOP_BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { BottomSheetHandle } from './BottomSheetHandle';
import { LockedWhileSaving } from './LockedWhileSaving';

export interface BottomSheetAppearance {
  backgroundColorRef?: ColorRef;
  /**
   * Heights at which the sheet can rest, lowest first: in points without the bottom inset, or as percentages of the
   * area below the top inset, such as `'50%'`.
   */
  customSnapPoints?: readonly (number | string)[];
  initialSnapIndex?: number;
  /**
   * Adapts the height to the content, up to the maximum height. If `false`, the sheet uses the snap points, or the
   * maximum height if there are none.
   */
  enableDynamicSizing?: boolean;
  noHandle?: boolean;
}

export interface BottomSheetContent {
  /** Stays at the top while the rest scrolls, and can be used to drag the sheet. */
  header?: ReactNode;
  /**
   * Stays at the bottom of the screen and covers the scrollable content. A `SheetScrollView` needs a matching
   * `extraFooterHeight`.
   */
  footer?: ReactNode;
  /** Disables the content while it is being saved. Only for sheets with a fixed height. */
  isSaving?: boolean;
  /** Scrollable content must be a `SheetScrollView` or a `SheetList`. */
  children: ReactNode;
}

interface BottomSheetFrameProps extends BottomSheetAppearance, BottomSheetContent {
  ref: RefObject<Sheet | null>;
  onClose: () => void;
}

/**
 * Spring animation of the sheet. It ignores the system's reduced motion setting, because the sheet wouldn't open at all
 * without an animation.
 */
const SHEET_ANIMATION_CONFIG = {
  damping: 500,
  stiffness: 1000,
  mass: 3,
  overshootClamping: true,
  energyThreshold: 2e-5, // the sheet counts as settled, and therefore as closed, within 3 points of its target
  reduceMotion: ReduceMotion.Never,
};

/**
 * Distance up or down that a drag must cover on Android before it moves the sheet. Without it, the sheet would react to
 * every drag there, including horizontal ones that scroll a row of cards.
 */
const DRAG_ACTIVATION_OFFSET_Y: [number, number] | undefined = isAndroid ? [-8, 8] : undefined;

/**
 * Layout of the area in which sheets open. It is set in advance, so that a sheet opens without waiting for a layout
 * pass. All sheets share it and keep it up to date.
 */
const containerLayout = makeMutable({
  height: layout.height - layout.topInset,
  offset: { top: layout.topInset, bottom: 0, left: 0, right: 0 },
});

const SheetHeaderContext = createContext<ReactNode>(null);
const SheetHeader = () => {
  const { animatedLayoutState } = useBottomSheetInternal();
  // Only needed on web, where the sheet would otherwise receive the header's height two frames later and open late.
  const reportHeight = (headerView: View | null) => {
    const handleHeight = headerView?.getBoundingClientRect?.().height;
    if (handleHeight === undefined) return;
    animatedLayoutState.modify((state) => {
      'worklet';
      state.handleHeight = handleHeight;
      return state;
    });
  };
  return <View ref={reportHeight}>{use(SheetHeaderContext)}</View>;
};
const SheetFooterContext = createContext<ReactNode>(null);
const SheetFooter = (props: BottomSheetFooterProps) => (
  <BottomSheetFooter {...props}>{use(SheetFooterContext)}</BottomSheetFooter>
);

/**
 * Moves the sheet above the keyboard while any text field is focused. By default, the library only does so for its own
 * text input.
 */
const KeyboardAvoidance = () => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  useEffect(
    () => animatedKeyboardState.set((state) => ({ ...state, target: 1 as NonNullable<typeof state.target> })),
    [animatedKeyboardState],
  );
  return null;
};

// Keeps Android from shrinking a sheet that is dragged slowly. The library animates the height of the content, and
// starts over with each touch event. The first frame of an animation is then timed before its start, where the default
// easing moves away from the target. This one always moves toward it, by at least the progress of one frame.
if (isAndroid) {
  Object.assign(ANIMATION_CONFIGS, {
    easing: (progress: number) => {
      'worklet';
      return 1 - 2 ** (-10 * Math.max(0.05, progress));
    },
  });
}

/** Bottom sheet rendered by `useBottomSheetInModal`. */
export const BottomSheetFrame = ({
  ref,
  onClose,
  backgroundColorRef = 'surfaceContainer',
  customSnapPoints = [],
  initialSnapIndex = 0,
  enableDynamicSizing = true,
  noHandle = false,
  header,
  footer,
  isSaving,
  children,
}: BottomSheetFrameProps) => {
  const backgroundColor = useThemeColor(backgroundColorRef);
  const window = useWindowDimensions();
  // The sheet starts to open immediately and renders its content one frame later, unless its height depends on the
  // content.
  const isContentReady = useFrameDelayedValue(true, enableDynamicSizing);
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  // Closes the sheet together with its route, even if the route is closed by Android's back button.
  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => data.closing && ref.current?.close()),
    [navigation, ref],
  );
  const Backdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      // Hides the backdrop from screen readers, because their users close the sheet with its buttons.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      opacity={0.3}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      onPress={onClose}
    />
  );
  // Keeps the top of the sheet visible in split-screen mode. The limit is 99% of the available height, because the
  // library doesn't move a full-height sheet when that height changes.
  const limitHeight = (height: number) => Math.min(height, Math.floor(0.99 * (window.height - layout.topInset)));
  const maxHeight = limitHeight(BOTTOM_SHEET_MAX_HEIGHT);
  const snapPoints = customSnapPoints.map((snapPoint) =>
    typeof snapPoint === 'number' ? limitHeight(snapPoint + layout.bottomInset) : snapPoint,
  );
  if (!snapPoints.length && !enableDynamicSizing) snapPoints.push(maxHeight);
  return (
    <SheetHeaderContext
      value={
        // Gives the handle the same background as the header.
        <ThemedView backgroundColorRef={header ? 'surfaceContainerHigh' : 'transparent'}>
          {!noHandle && <BottomSheetHandle />}
          {header}
        </ThemedView>
      }
    >
      <SheetFooterContext value={footer}>
        <Sheet
          ref={ref}
          snapPoints={snapPoints}
          index={initialSnapIndex}
          enableDynamicSizing={enableDynamicSizing}
          maxDynamicContentSize={maxHeight}
          enablePanDownToClose
          activeOffsetY={DRAG_ACTIVATION_OFFSET_Y}
          // Closes the route as soon as the sheet starts to close, because nothing behind the sheet can be tapped while
          // the route is open.
          onAnimate={(_, nextSnapIndex) => nextSnapIndex === -1 && onClose()}
          // If the user swipes the sheet away while it is still opening, only this callback reports it, once the sheet
          // is closed.
          onClose={onClose}
          animationConfigs={SHEET_ANIMATION_CONFIG}
          topInset={layout.topInset}
          containerLayoutState={containerLayout}
          keyboardBlurBehavior="restore"
          // The sheet isn't a control. Screen readers should focus its content instead.
          accessible={false}
          accessibilityLabel={null}
          accessibilityRole={null}
          backdropComponent={Backdrop}
          backgroundComponent={null}
          footerComponent={footer ? SheetFooter : undefined}
          handleComponent={noHandle && !header ? null : SheetHeader}
          style={[styles.sheet, { backgroundColor }]}
        >
          <KeyboardAvoidance />
          <SheetFocusTrap onEscape={onClose} />
          {isContentReady &&
            (isSaving === undefined ? (
              children
            ) : (
              <LockedWhileSaving isSaving={isSaving} style={styles.fields}>
                {children}
              </LockedWhileSaving>
            ))}
        </Sheet>
      </SheetFooterContext>
    </SheetHeaderContext>
  );
};

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    overflow: 'hidden',
  },
  fields: { flex: 1 },
});
