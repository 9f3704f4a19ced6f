import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector, type RootState } from '@/store/store';
import { singleLine, getTwoLineProps } from '@/theme/fonts';
import {
  ICON_BUTTON_LENGTH,
  MAIN_CONTAINER_PADDING,
  SPACING,
  BOTTOM_SHEET_HEADER_HEIGHT,
  BOTTOM_SHEET_TOP_BORDER_RADIUS,
  DRAG_INDICATOR_TOTAL_HEIGHT,
} from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { BottomSheetHandle } from './BottomSheetHandle';

export interface BottomSheetHeaderProps {
  title?: string;
  /** Takes precedence over `title`, unless it returns `undefined` or an empty string. */
  titleSelector?: (state: RootState) => string | undefined;
  subtitle?: string;
  subtitleSelector?: (state: RootState) => string | undefined;
  /** Called by the close button, which is only shown if this is set. */
  closeBottomSheet?: () => void;
  displayDragIndicator?: boolean;
  rightIcons?: ReactNode;
  /** Number of buttons in `rightIcons`, for which the title leaves space. Ignored with `displayDragIndicator`. */
  rightIconsNumber?: number;
  backgroundColorRef?: ColorRef;
  noBorder?: boolean;
}

const selectUndefined = () => undefined;

export const BottomSheetHeader = ({
  title = '',
  titleSelector = selectUndefined,
  subtitle,
  subtitleSelector = selectUndefined,
  closeBottomSheet,
  displayDragIndicator = false,
  rightIcons,
  rightIconsNumber = 0,
  backgroundColorRef = 'surfaceContainerHigh',
  noBorder = false,
}: BottomSheetHeaderProps) => {
  const shownTitle = useAppSelector(titleSelector) || title;
  const shownSubtitle = useAppSelector(subtitleSelector) || subtitle;
  const iconsWidth = displayDragIndicator ? 0 : rightIconsNumber * ICON_BUTTON_LENGTH;
  // Without a subtitle, the title may take two lines, because the long name of a watchlist or preset would be tiny on a
  // single line.
  const lineProps = shownSubtitle ? singleLine : getTwoLineProps(shownTitle);
  /** Whether the header grows with its title. */
  const canGrow = noBorder && !shownSubtitle && !displayDragIndicator;
  return (
    <ThemedView
      backgroundColorRef={backgroundColorRef}
      borderColorRef="outlineVariant"
      style={[
        styles.header,
        displayDragIndicator && styles.tall,
        noBorder && styles.borderless,
        canGrow && styles.growing,
      ]}
    >
      {displayDragIndicator && <BottomSheetHandle backgroundColorRef="outline" />}
      <View style={[styles.row, !canGrow && styles.fill]}>
        <View style={[styles.texts, !closeBottomSheet && styles.first]}>
          <Title role="heading" {...lineProps} style={{ paddingRight: SPACING.s + iconsWidth }}>
            {shownTitle}
          </Title>
          {!!shownSubtitle && <Body size="small">{shownSubtitle}</Body>}
        </View>
        {closeBottomSheet && (
          <View style={[styles.close, !!shownSubtitle && styles.besideSubtitle]}>
            <IconButton neutral icon="Close" onPress={closeBottomSheet} />
          </View>
        )}
        {rightIcons && <View style={styles.rightIcons}>{rightIcons}</View>}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: {
    borderBottomWidth: 1,
    borderTopLeftRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_TOP_BORDER_RADIUS,
    height: BOTTOM_SHEET_HEADER_HEIGHT,
    justifyContent: 'center',
    width: '100%',
  },
  tall: { height: DRAG_INDICATOR_TOTAL_HEIGHT },
  borderless: { borderBottomWidth: 0 },
  growing: { height: 'auto', minHeight: BOTTOM_SHEET_HEADER_HEIGHT, paddingVertical: SPACING.m },
  // Reversed, so that screen readers read the title before the close button to its left.
  row: { alignItems: 'center', flexDirection: 'row-reverse', gap: SPACING.xs },
  fill: { flex: 1 },
  close: { marginLeft: SPACING.xs },
  besideSubtitle: { paddingBottom: SPACING.l },
  texts: { flex: 1 },
  first: { marginLeft: MAIN_CONTAINER_PADDING },
  rightIcons: {
    alignItems: 'center',
    bottom: 0,
    flexDirection: 'row',
    gap: SPACING.xxs,
    paddingRight: SPACING.s,
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
