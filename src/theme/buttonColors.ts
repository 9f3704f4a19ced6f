import { DISABLED_BUTTON_OPACITY } from './sizes';
import type { ColorRef } from './themeColors';

export interface ButtonColorsRefs {
  backgroundColorRef: ColorRef;
  /** Color of the icons, title and spinner. */
  iconColorRef: ColorRef;
  pressedBackgroundColorRef: ColorRef;
  opacity: number;
}

/** One flag for each key of a color table. If several flags are set, the key that comes first in the table applies. */
type FlagsOf<Table> = { [Flag in keyof Table]?: boolean };

interface StateFlags {
  disabled?: boolean;
  /** Shows a disabled button in its normal colors. It still ignores taps. */
  keepColorWhenDisabled?: boolean;
}

const findColors = <Colors>(table: Record<string, Colors>, flags: object, fallback: Colors): Colors => {
  for (const flag in table) if (flags[flag as keyof typeof flags]) return table[flag]!;
  return fallback;
};

// Colors of a button with a background, in this order: background, content, pressed background.
type FilledColors = readonly [ColorRef, ColorRef, ColorRef];

const PRIMARY_COLORS: FilledColors = ['primary', 'onPrimary', 'containersPrimaryPress'];
const NEUTRAL_COLORS: FilledColors = ['surfaceContainer', 'onSurface', 'containersSurfacePressNeutralTint'];
const TRANSPARENT_COLORS: FilledColors = [
  'transparentSurfaceContainerHigh',
  'onSurface',
  'containersSurfaceTransparentSurfacePress',
];
const DIM_COLORS: FilledColors = [
  'transparentInverseSurfaceLow',
  'onSurfaceVariant',
  'containersSurfaceTransparentInverseSurfacePress',
];

const FILLED_BUTTON_COLORS = {
  primary: PRIMARY_COLORS,
  secondary: ['surfaceContainer', 'primary', 'containersSurfacePressPrimaryTint'],
  neutral: NEUTRAL_COLORS,
  neutralOpaqueBackground: NEUTRAL_COLORS,
  neutralAlt: ['transparentInverseSurfaceLow', 'onSurface', 'containersSurfaceTransparentInverseSurfacePress'],
  neutralTransparentBackground: TRANSPARENT_COLORS,
  dim: DIM_COLORS,
  bright: ['surfaceBright', 'onSurface', 'containersSurfacePressNeutralTint'],
  onSurface: ['onSurface', 'primary', 'containersPrimaryPress'],
} satisfies Record<string, FilledColors>;

const PULL_DOWN_BUTTON_COLORS = {
  neutralOpaqueBackground: NEUTRAL_COLORS,
  neutralTransparentBackground: TRANSPARENT_COLORS,
  dim: DIM_COLORS,
} satisfies Record<string, FilledColors>;

const FLOATING_BUTTON_COLORS = {
  primary: PRIMARY_COLORS,
  secondary: ['surfaceBright', 'primary', 'containersSurfacePressPrimaryTint'],
  neutral: ['surfaceBright', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, FilledColors>;

const getFilledColors = ([background, content, pressed]: FilledColors, state: StateFlags): ButtonColorsRefs =>
  state.disabled && !state.keepColorWhenDisabled
    ? {
        backgroundColorRef: 'surfaceDisable',
        iconColorRef: 'onDisable',
        pressedBackgroundColorRef: pressed,
        opacity: DISABLED_BUTTON_OPACITY,
      }
    : { backgroundColorRef: background, iconColorRef: content, pressedBackgroundColorRef: pressed, opacity: 1 };

// Colors of a button without a background, in this order: content, pressed background.
type BareColors = readonly [ColorRef, ColorRef];

const BARE_BUTTON_COLORS = {
  dim: ['onSurfaceVariant', 'containersSurfaceTransparentInverseSurfacePress'],
  neutral: ['onSurface', 'containersSurfaceTransparentInverseSurfacePress'],
  white: ['white', 'containersSurfaceTransparentWhitePressFixed'],
  primary: ['primary', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, BareColors>;

const getBareColors = (
  [content, pressed]: BareColors,
  { onBackgroundColorRef = 'transparent', ...state }: StateFlags & { onBackgroundColorRef?: ColorRef },
): ButtonColorsRefs => ({
  ...getFilledColors([onBackgroundColorRef, content, pressed], state),
  backgroundColorRef: onBackgroundColorRef,
});

export type FilledButtonColorFlags = StateFlags & FlagsOf<typeof FILLED_BUTTON_COLORS> & { error?: boolean };
export type IconButtonColorFlags = FilledButtonColorFlags &
  FlagsOf<typeof BARE_BUTTON_COLORS> & {
    /** Uses the colors of a `FilledButton`. */
    filled?: boolean;
    /** Background of a button without `filled`. */
    onBackgroundColorRef?: ColorRef;
  };

export const getButtonColorsRefs = (flags: IconButtonColorFlags): ButtonColorsRefs => {
  const colors = flags.filled
    ? getFilledColors(findColors(FILLED_BUTTON_COLORS, flags, PRIMARY_COLORS), flags)
    : getBareColors(
        findColors<BareColors>(BARE_BUTTON_COLORS, flags, ['onPrimary', 'containersSurfacePressNeutralTint']),
        flags,
      );
  return flags.error ? { ...colors, iconColorRef: 'error' } : colors;
};

// Colors of a toggle button without a background, in this order: active content, inactive content, pressed background.
const TOGGLE_BUTTON_COLORS = {
  dim: ['primary', 'onSurfaceVariant', 'containersSurfacePressNeutralTint'],
  neutral: ['primary', 'onSurface', 'containersSurfacePressNeutralTint'],
  white: ['white', 'white', 'containersSurfaceTransparentWhitePressFixed'],
  mono: ['onSurface', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, FilledColors>;

const FILLED_TOGGLE_BUTTON_COLORS = {
  neutralOpaqueBackground: NEUTRAL_COLORS,
  neutralTransparentBackground: TRANSPARENT_COLORS,
};

export type ToggleButtonColorFlags = StateFlags &
  FlagsOf<typeof FILLED_TOGGLE_BUTTON_COLORS> &
  FlagsOf<typeof TOGGLE_BUTTON_COLORS> & { onBackgroundColorRef?: ColorRef };

export const getToggleButtonColorsRefs = (flags: ToggleButtonColorFlags, active: boolean): ButtonColorsRefs => {
  const filledColors = findColors<FilledColors | undefined>(FILLED_TOGGLE_BUTTON_COLORS, flags, undefined);
  if (filledColors)
    return getFilledColors([filledColors[0], active ? 'primary' : filledColors[1], filledColors[2]], flags);
  const [on, off, pressed] = findColors<FilledColors>(TOGGLE_BUTTON_COLORS, flags, [
    'onPrimary',
    'onPrimary',
    'containersSurfacePressNeutralTint',
  ]);
  return getBareColors([active ? on : off, pressed], flags);
};

export type PullDownButtonColorFlags = StateFlags & FlagsOf<typeof PULL_DOWN_BUTTON_COLORS>;
export const getPullDownButtonColorsRefs = (flags: PullDownButtonColorFlags) =>
  getFilledColors(findColors(PULL_DOWN_BUTTON_COLORS, flags, PRIMARY_COLORS), flags);

export type FloatingButtonColorFlags = StateFlags & FlagsOf<typeof FLOATING_BUTTON_COLORS>;
export const getFloatingButtonColorsRefs = (flags: FloatingButtonColorFlags) =>
  getFilledColors(findColors(FLOATING_BUTTON_COLORS, flags, PRIMARY_COLORS), flags);

// Colors of a tag, in this order: background, label and icons.
const TAG_COLORS = {
  emphasizedOpaque: ['surfaceContainerHigh', 'onSurface'],
  emphasizedTransparent: ['transparentSurfaceContainerHigh', 'onSurface'],
  live: ['liveContainerFixed', 'white'],
  neutral: ['transparentInverseSurfaceLow', 'onSurfaceVariant'],
  dim: ['transparentSurfaceContainerHigh', 'onSurfaceVariant'],
} satisfies Record<string, BareColors>;

export type TagColorFlags = FlagsOf<typeof TAG_COLORS>;
export const getTagColorsRefs = (flags: TagColorFlags) => {
  const [backgroundColorRef, colorRef] = findColors<BareColors>(TAG_COLORS, flags, TAG_COLORS.emphasizedOpaque);
  return { backgroundColorRef, colorRef };
};

const TEXT_BUTTON_COLORS = {
  disabled: 'surfaceDisable',
  primary: 'primary',
  neutral: 'onSurface',
  white: 'white',
  destructive: 'qualityScaleTerribleOnSurfaceContainer',
} satisfies Record<string, ColorRef>;

export type TextButtonColorFlags = FlagsOf<typeof TEXT_BUTTON_COLORS>;
export const getTextButtonColor = (flags: TextButtonColorFlags): ColorRef =>
  findColors<ColorRef>(TEXT_BUTTON_COLORS, flags, 'onSurface');

export interface SegmentedButtonColorFlags {
  disabled?: boolean;
  /** Whether the button is shown on a `surfaceContainer` background. */
  onSurfaceContainer?: boolean;
}
export const getSegmentedButtonColors = ({
  disabled,
  onSurfaceContainer,
}: SegmentedButtonColorFlags): { backgroundColorRef: ColorRef; separatorColorRef: ColorRef } => {
  if (disabled) return { backgroundColorRef: 'surfaceDisable', separatorColorRef: 'outlineVariant' };
  if (onSurfaceContainer) return { backgroundColorRef: 'transparentInverseSurfaceLow', separatorColorRef: 'outline' };
  return { backgroundColorRef: 'surfaceContainer', separatorColorRef: 'outlineVariant' };
};

// Colors of a segmented button, in this order: container, label, selected label, selected segment.
type SegmentedColors = readonly [ColorRef, ColorRef, ColorRef, ColorRef];

const SEGMENTED_BUTTON_COLORS = {
  primary: ['surfaceContainer', 'onSurface', 'onPrimary', 'primary'],
  inverse: ['inverseSurface', 'transparentSurfaceContainerHigh', 'onSurface', 'surfaceContainer'],
  neutralTransparent: ['transparentSurfaceContainerHigh', 'onSurfaceVariant', 'onSurface', 'surfaceContainer'],
} satisfies Record<string, SegmentedColors>;

export type SegmentedButtonV2ColorFlags = FlagsOf<typeof SEGMENTED_BUTTON_COLORS>;
export const getSegmentedButtonV2Colors = (flags: SegmentedButtonV2ColorFlags) => {
  const [backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef] =
    findColors<SegmentedColors>(SEGMENTED_BUTTON_COLORS, flags, SEGMENTED_BUTTON_COLORS.neutralTransparent);
  return { backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef };
};
