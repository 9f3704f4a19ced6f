import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useThemeColor } from '@/hooks/useThemeColor';
import { IconButton } from '@/kit/buttons/IconButton';
import { Title } from '@/kit/text/Title';
import { singleLineCropped } from '@/theme/fonts';
import {
  GRAPHIC_HEADER_TOP_BAR_HEIGHT,
  ICONS_LINE_HEIGHT,
  SPACING,
  BOTTOM_SHEET_TOP_BORDER_RADIUS,
} from '@/theme/sizes';
import { BottomSheetHandle } from './BottomSheetHandle';

interface GraphicSheetTopBarProps {
  closeModal: () => void;
  title: string;
  /** Animates the opacity of the background and the title. The buttons are always visible. */
  opacityAnimStyle: AnimatedStyle<ViewStyle>;
  /** Shows a back button instead of a close button. */
  canGoBack?: boolean;
  /** Button at the right end. */
  children?: ReactNode;
}

/** Top bar of a sheet with a graphic header. Its title appears as the header scrolls out of view. */
export const GraphicSheetTopBar = ({
  closeModal,
  title,
  opacityAnimStyle,
  canGoBack = false,
  children,
}: GraphicSheetTopBarProps) => (
  <View style={styles.bar}>
    <Animated.View style={[styles.ground, { backgroundColor: useThemeColor('linearOverlayEnd') }, opacityAnimStyle]} />
    <BottomSheetHandle backgroundColorRef="onSurfaceVariant" />
    <View style={styles.line}>
      <IconButton neutral icon={canGoBack ? 'ChevronLeft' : 'Close'} onPress={closeModal} />
      <Animated.View style={[styles.name, opacityAnimStyle]}>
        <Title size="small" {...singleLineCropped}>
          {title}
        </Title>
      </Animated.View>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: GRAPHIC_HEADER_TOP_BAR_HEIGHT, justifyContent: 'space-between', paddingBottom: SPACING.m },
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
  },
  line: {
    flexDirection: 'row',
    height: ICONS_LINE_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.s,
  },
  // Centers the title in the sheet, regardless of the buttons next to it.
  name: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ICONS_LINE_HEIGHT + 2 * SPACING.s,
    pointerEvents: 'none',
  },
});
