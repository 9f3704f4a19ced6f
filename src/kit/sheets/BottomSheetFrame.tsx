import Sheet, {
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
import { useFrameLater } from '@/hooks/useFrameLater';
import { useThemeColor } from '@/hooks/useThemeColor';
import { ThemedView } from '@/kit/themed/ThemedView';
import { isAndroid } from '@/platform/operatingSystem';
import { SheetFocus } from '@/platform/SheetFocus';
import { layout, BOTTOM_SHEET_MAX_HEIGHT, BOTTOM_SHEET_TOP_BORDER_RADIUS } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { BottomSheetHandle } from './BottomSheetHandle';
import { SavedFields } from './SavedFields';

export interface BottomSheetLook {
  backgroundColorRef?: ColorRef;
  /** Heights, or percentages of the screen as text; the lowest first. */
  customSnapPoints?: readonly (number | string)[];
  initialSnapIndex?: number;
  /** As tall as its content, up to the greatest height. Otherwise it has that height, or its snap points alone. */
  enableDynamicSizing?: boolean;
  noHandle?: boolean;
}

export interface BottomSheetContent {
  /** Stays at the top while the rest scrolls, and drags the sheet. */
  header?: ReactNode;
  /** Stays at the foot of the screen, over what scrolls: that leaves it room by `extraFooterHeight`. */
  foot?: ReactNode;
  /** For a sheet of a fixed height whose content is saved by a button. */
  isSaving?: boolean;
  /** What scrolls is a `SheetScrollView` or a `SheetList`. */
  children: ReactNode;
}

interface BottomSheetFrameProps extends BottomSheetLook, BottomSheetContent {
  ref: RefObject<Sheet | null>;
  onClose: () => void;
}

/** Also for whoever asked for less motion: without any, a sheet would not open at all. */
const MOTION = {
  damping: 500,
  stiffness: 1000,
  mass: 3,
  overshootClamping: true,
  energyThreshold: 2e-5, // at rest, and so closed, within 3 points of its place
  reduceMotion: ReduceMotion.Never,
};

/** On Android a sheet would take every finger that moves, also one that scrolls a row of cards sideways. */
const UP_OR_DOWN: [number, number] | undefined = isAndroid ? [-8, 8] : undefined;

/**
 * The room that sheets come up in. They know it without being laid out, and so come up at once. Each of them puts it right
 * for all, should it have changed.
 */
const room = makeMutable({
  height: layout.height - layout.topInset,
  offset: { top: layout.topInset, bottom: 0, left: 0, right: 0 },
});

const Top = createContext<ReactNode>(null);
const SheetTop = () => {
  const { animatedLayoutState } = useBottomSheetInternal();
  // Phones tell it the sheet by themselves. In browsers the sheet would learn it two frames later, and come up only then.
  const tellHeight = (top: View | null) => {
    const handleHeight = top?.getBoundingClientRect?.().height;
    if (handleHeight === undefined) return;
    animatedLayoutState.modify((state) => {
      'worklet';
      state.handleHeight = handleHeight;
      return state;
    });
  };
  return <View ref={tellHeight}>{use(Top)}</View>;
};
const Foot = createContext<ReactNode>(null);
const SheetFoot = (props: BottomSheetFooterProps) => <BottomSheetFooter {...props}>{use(Foot)}</BottomSheetFooter>;

/** The sheet makes room for the keyboard whichever of its fields has the focus; by itself it knows its own kind alone. */
const KeyboardRoom = () => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  useEffect(
    () => animatedKeyboardState.set((state) => ({ ...state, target: 1 as NonNullable<typeof state.target> })),
    [animatedKeyboardState],
  );
  return null;
};

/** What `useBottomSheetInModal` draws. */
export const BottomSheetFrame = ({
  ref,
  onClose,
  backgroundColorRef = 'surfaceContainer',
  customSnapPoints = [],
  initialSnapIndex = 0,
  enableDynamicSizing = true,
  noHandle = false,
  header,
  foot,
  isSaving,
  children,
}: BottomSheetFrameProps) => {
  const backgroundColor = useThemeColor(backgroundColorRef);
  const window = useWindowDimensions();
  // The sheet comes up at a press and is filled on its way, unless its height depends on what fills it.
  const isFilled = useFrameLater(true, enableDynamicSizing);
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  // Whichever way the route goes, also by Android's own "back", the sheet slides down with it.
  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => data.closing && ref.current?.close()),
    [navigation, ref],
  );
  const Backdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      // Screen readers close the sheet by its buttons.
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
      opacity={0.3}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      onPress={onClose}
    />
  );
  // Taller than a divided screen, its top would lie above that. One that fills it all misses a change of its height.
  const withinScreen = (height: number) => Math.min(height, Math.floor(0.99 * (window.height - layout.topInset)));
  const greatestHeight = withinScreen(BOTTOM_SHEET_MAX_HEIGHT);
  const snapPoints = customSnapPoints.map((point) =>
    typeof point === 'number' ? withinScreen(point + layout.bottomInset) : point,
  );
  if (!snapPoints.length && !enableDynamicSizing) snapPoints.push(greatestHeight);
  return (
    <Top
      value={
        // The handle lies on the header's ground.
        <ThemedView backgroundColorRef={header ? 'surfaceContainerHigh' : 'transparent'}>
          {!noHandle && <BottomSheetHandle />}
          {header}
        </ThemedView>
      }
    >
      <Foot value={foot}>
        <Sheet
          ref={ref}
          snapPoints={snapPoints}
          index={initialSnapIndex}
          enableDynamicSizing={enableDynamicSizing}
          maxDynamicContentSize={greatestHeight}
          enablePanDownToClose
          activeOffsetY={UP_OR_DOWN}
          // As soon as the finger has thrown it away: until the route goes, nothing below it can be pressed.
          onAnimate={(_, next) => next === -1 && onClose()}
          // Thrown away while it still comes up, it tells of that only once it is down.
          onClose={onClose}
          animationConfigs={MOTION}
          topInset={layout.topInset}
          containerLayoutState={room}
          keyboardBlurBehavior="restore"
          // A group is no control: screen readers find what is in it.
          accessible={false}
          accessibilityLabel={null}
          accessibilityRole={null}
          backdropComponent={Backdrop}
          backgroundComponent={null}
          footerComponent={foot ? SheetFoot : undefined}
          handleComponent={noHandle && !header ? null : SheetTop}
          style={[styles.sheet, { backgroundColor }]}
        >
          <KeyboardRoom />
          <SheetFocus onEscape={onClose} />
          {isFilled &&
            (isSaving === undefined ? (
              children
            ) : (
              <SavedFields isSaving={isSaving} style={styles.fields}>
                {children}
              </SavedFields>
            ))}
        </Sheet>
      </Foot>
    </Top>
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
