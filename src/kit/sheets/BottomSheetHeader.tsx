import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/buttons/IconButton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector, type RootState } from '@/store/store';
import { singleLine, twoLines } from '@/theme/fonts';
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
  /** What it gives wins over `title`. */
  titleSelector?: (state: RootState) => string | undefined;
  subtitle?: string;
  subtitleSelector?: (state: RootState) => string | undefined;
  /** Without it there is no button to close. */
  closeBottomSheet?: () => void;
  displayDragIndicator?: boolean;
  rightIcons?: ReactNode;
  /** How many icon buttons `rightIcons` holds: the title leaves them room. */
  rightIconsNumber?: number;
  backgroundColorRef?: ColorRef;
  noBorder?: boolean;
}

const none = () => undefined;

export const BottomSheetHeader = ({
  title = '',
  titleSelector = none,
  subtitle,
  subtitleSelector = none,
  closeBottomSheet,
  displayDragIndicator = false,
  rightIcons,
  rightIconsNumber = 0,
  backgroundColorRef = 'surfaceContainerHigh',
  noBorder = false,
}: BottomSheetHeaderProps) => {
  const shownTitle = useAppSelector(titleSelector) || title;
  const shownSubtitle = useAppSelector(subtitleSelector) || subtitle;
  const roomForIcons = displayDragIndicator ? 0 : rightIconsNumber * ICON_BUTTON_LENGTH;
  // Managers name lists and presets in up to 80 letters: on one line they would end up tiny.
  const lines = shownSubtitle ? singleLine : twoLines(shownTitle);
  /** Nothing else stands beside or below it, so the header grows with it. */
  const isQuestion = noBorder && !shownSubtitle;
  return (
    <ThemedView
      backgroundColorRef={backgroundColorRef}
      borderColorRef="outlineVariant"
      style={[
        styles.header,
        displayDragIndicator && styles.tall,
        noBorder && styles.borderless,
        isQuestion && styles.question,
      ]}
    >
      {displayDragIndicator && <BottomSheetHandle backgroundColorRef="outline" />}
      <View style={[styles.row, !isQuestion && styles.fill]}>
        <View style={[styles.texts, !closeBottomSheet && styles.first]}>
          <Title role="heading" {...lines} style={{ paddingRight: SPACING.s + roomForIcons }}>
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
  question: { height: 'auto', minHeight: BOTTOM_SHEET_HEADER_HEIGHT, paddingVertical: SPACING.m },
  // Screen readers say the title before the button at its left.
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
