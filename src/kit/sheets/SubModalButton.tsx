import { StyleSheet, View } from 'react-native';
import { DefaultTag, type DefaultTagProps } from '@/kit/buttons/DefaultTag';
import { Icon } from '@/kit/icons/Icon';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Body } from '@/kit/text/Body';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { useAppSelector, type RootState } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import type { IconName } from '@/theme/icons/iconNames';
import {
  MAIN_CONTAINER_PADDING,
  BORDER_RADIUS,
  DISABLED_OPACITY,
  SPACING,
  TALL_FILTER_ITEM_HEIGHT,
  XL_FILTER_ITEM_HEIGHT,
} from '@/theme/sizes';
import { OptionIcon } from './OptionIcon';

export interface SubModalButtonProps {
  /** Without it, the subtitle is shown as the title. */
  title?: string;
  subtitle?: string;
  /** Takes precedence over `subtitle`, unless it returns `undefined`. */
  subtitleSelector?: (state: RootState) => string | undefined;
  subtitleLoadingSelector?: (state: RootState) => boolean;
  onPress: () => void;
  icon?: IconName;
  /** Logo to show instead of an icon. */
  logoUrl?: string;
  tagProps?: DefaultTagProps;
  chevronIcon?: IconName;
  displayChevron?: boolean;
  disabled?: boolean;
}

const selectUndefined = () => undefined;
const selectFalse = () => false;

/** Row that opens a list in the same sheet or another page, and shows what is selected there. */
export const SubModalButton = ({
  title,
  subtitle,
  subtitleSelector = selectUndefined,
  subtitleLoadingSelector = selectFalse,
  onPress,
  icon,
  logoUrl,
  tagProps,
  chevronIcon = 'ChevronRight',
  displayChevron = true,
  disabled = false,
}: SubModalButtonProps) => {
  const shownSubtitle = useAppSelector(subtitleSelector) ?? subtitle;
  const isLoading = useAppSelector(subtitleLoadingSelector);
  const hasTwoLines = title !== undefined && shownSubtitle !== undefined;
  return (
    <ThemedPressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      pressedBackgroundColorRef="containersSurfacePressNeutralTint"
      viewStyle={[styles.row, hasTwoLines && styles.twoLines, disabled && styles.disabled]}
    >
      {(icon || logoUrl !== undefined) && (
        <View style={styles.icon}>
          <OptionIcon icon={icon} logoUrl={logoUrl} />
        </View>
      )}
      <View style={styles.texts}>
        <Body size="large" {...singleLineCropped}>
          {title ?? shownSubtitle}
        </Body>
        {hasTwoLines && (isLoading || !!shownSubtitle) && (
          <View style={styles.note}>
            {isLoading ? (
              <TextSkeleton height={14} maxWidth={110} />
            ) : (
              <Body colorRef="onSurfaceVariant" {...singleLineCropped}>
                {shownSubtitle}
              </Body>
            )}
          </View>
        )}
      </View>
      {tagProps && <DefaultTag {...tagProps} />}
      {displayChevron && <Icon name={chevronIcon} />}
    </ThemedPressable>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: TALL_FILTER_ITEM_HEIGHT,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    width: '100%',
  },
  twoLines: { height: XL_FILTER_ITEM_HEIGHT },
  disabled: { opacity: DISABLED_OPACITY },
  icon: { marginRight: SPACING.xs },
  texts: { flex: 1 },
  note: { height: 20, justifyContent: 'center' },
});
