import { StyleSheet } from 'react-native';
import type { SelectAllItem } from '@/i18n/listItems';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import {
  MAIN_CONTAINER_PADDING,
  DISABLED_OPACITY,
  SPACING,
  BOTTOM_SHEET_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT,
  getVerticalHitSlop,
} from '@/theme/sizes';
import { OptionIcon } from './OptionIcon';

/** Checkbox for a whole group of options, which `onPress` must select or clear. */
export const BottomSheetSelectAllItem = ({
  label,
  icon,
  logoUrl,
  onPress,
  selectIsActivated,
  disabled = false,
  isSectionTitle = true,
}: Omit<SelectAllItem, 'type'>) => {
  const isActivated = useAppSelector(selectIsActivated);
  return (
    <ThemedTouchableOpacity
      role="checkbox"
      aria-checked={isActivated}
      disabled={disabled}
      onPress={onPress}
      hitSlop={getVerticalHitSlop(BOTTOM_SHEET_FORM_ITEM_HEIGHT)}
      backgroundColorRef="transparent"
      borderColorRef="outlineVariant"
      style={[styles.row, isSectionTitle ? styles.title : styles.option, disabled && styles.disabled]}
    >
      <OptionIcon icon={icon} logoUrl={logoUrl} />
      {isSectionTitle ? (
        <Title size="small" colorRef="onSurfaceVariant" numberOfLines={2} style={[styles.label, styles.twoLines]}>
          {label}
        </Title>
      ) : (
        <Body size="large" {...singleLineCropped} style={styles.label}>
          {label}
        </Body>
      )}
      {isActivated ? <Icon name="IndeterminateCheckBox" colorRef="primary" /> : <Icon name="CheckBoxOutlineBlank" />}
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.m,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
  title: { height: BOTTOM_SHEET_FORM_ITEM_HEIGHT, marginTop: SPACING.s },
  option: { borderBottomWidth: 1, height: BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT },
  disabled: { opacity: DISABLED_OPACITY },
  label: { flex: 1 },
  // Slightly less than half of the height. iOS may make the text's box too low by a tiny fraction of a pixel, and would
  // then omit the second line.
  twoLines: { lineHeight: BOTTOM_SHEET_FORM_ITEM_HEIGHT / 2 - 0.01 },
});
