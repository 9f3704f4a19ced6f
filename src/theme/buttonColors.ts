import { DISABLED_BUTTON_OPACITY } from './sizes';
import type { ColorRef } from './themeColors';

export interface ButtonColorRefs {
  backgroundColorRef: ColorRef;
  /** Color of the icons, title and spinner. */
  iconColorRef: ColorRef;
  pressedBackgroundColorRef: ColorRef;
  opacity: number;
}

/** One flag for each key of a color table. If several flags are set, the key that comes first in the table applies. */
type FlagsOf<Table> = { [Flag in keyof Table]?: boolean };

interface DisabledStateFlags {
  disabled?: boolean;
  /** Shows a disabled button in its normal colors. It still ignores taps. */
  keepColorWhenDisabled?: boolean;
}

const getColorsForFlags = <Colors>(table: Record<string, Colors>, flags: object, fallback: Colors): Colors => {
  for (const flag in table) if (flags[flag as keyof typeof flags]) return table[flag]!;
  return fallback;
};

type ColorTriple = readonly [ColorRef, ColorRef, ColorRef];

// Colors of buttons with a background: [background, content, pressed background].
const PRIMARY_COLORS: ColorTriple = ['primary', 'onPrimary', 'containersPrimaryPress'];
const NEUTRAL_COLORS: ColorTriple = ['surfaceContainer', 'onSurface', 'containersSurfacePressNeutralTint'];
const TRANSPARENT_COLORS: ColorTriple = [
  'transparentSurfaceContainerHigh',
  'onSurface',
  'containersSurfaceTransparentSurfacePress',
];
const DIM_COLORS: ColorTriple = [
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
} satisfies Record<string, ColorTriple>;

const PULL_DOWN_BUTTON_COLORS = {
  neutralOpaqueBackground: NEUTRAL_COLORS,
  neutralTransparentBackground: TRANSPARENT_COLORS,
  dim: DIM_COLORS,
} satisfies Record<string, ColorTriple>;

const FLOATING_BUTTON_COLORS = {
  primary: PRIMARY_COLORS,
  secondary: ['surfaceBright', 'primary', 'containersSurfacePressPrimaryTint'],
  neutral: ['surfaceBright', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, ColorTriple>;

const getFilledButtonColors = (
  [background, content, pressed]: ColorTriple,
  state: DisabledStateFlags,
): ButtonColorRefs =>
  state.disabled && !state.keepColorWhenDisabled
    ? {
        backgroundColorRef: 'surfaceDisable',
        iconColorRef: 'onDisable',
        pressedBackgroundColorRef: pressed,
        opacity: DISABLED_BUTTON_OPACITY,
      }
    : { backgroundColorRef: background, iconColorRef: content, pressedBackgroundColorRef: pressed, opacity: 1 };

type ColorPair = readonly [ColorRef, ColorRef];

// Colors of buttons without a background: [content, pressed background].
const UNFILLED_BUTTON_COLORS = {
  dim: ['onSurfaceVariant', 'containersSurfaceTransparentInverseSurfacePress'],
  neutral: ['onSurface', 'containersSurfaceTransparentInverseSurfacePress'],
  white: ['white', 'containersSurfaceTransparentWhitePressFixed'],
  primary: ['primary', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, ColorPair>;

const getUnfilledButtonColors = (
  [content, pressed]: ColorPair,
  { onBackgroundColorRef = 'transparent', ...state }: DisabledStateFlags & { onBackgroundColorRef?: ColorRef },
): ButtonColorRefs => ({
  ...getFilledButtonColors([onBackgroundColorRef, content, pressed], state),
  backgroundColorRef: onBackgroundColorRef,
});

export type FilledButtonColorFlags = DisabledStateFlags & FlagsOf<typeof FILLED_BUTTON_COLORS> & { error?: boolean };
export type IconButtonColorFlags = FilledButtonColorFlags &
  FlagsOf<typeof UNFILLED_BUTTON_COLORS> & {
    /** Uses the colors of a `FilledButton`. */
    filled?: boolean;
    /** Background color of a button that isn't `filled`. */
    onBackgroundColorRef?: ColorRef;
  };

export const getButtonColorsRefs = (flags: IconButtonColorFlags): ButtonColorRefs => {
  const colors = flags.filled
    ? getFilledButtonColors(getColorsForFlags(FILLED_BUTTON_COLORS, flags, PRIMARY_COLORS), flags)
    : getUnfilledButtonColors(
        getColorsForFlags<ColorPair>(UNFILLED_BUTTON_COLORS, flags, ['onPrimary', 'containersSurfacePressNeutralTint']),
        flags,
      );
  return flags.error ? { ...colors, iconColorRef: 'error' } : colors;
};

// Colors of toggle buttons without a background: [active content, inactive content, pressed background].
const TOGGLE_BUTTON_COLORS = {
  dim: ['primary', 'onSurfaceVariant', 'containersSurfacePressNeutralTint'],
  neutral: ['primary', 'onSurface', 'containersSurfacePressNeutralTint'],
  white: ['white', 'white', 'containersSurfaceTransparentWhitePressFixed'],
  mono: ['onSurface', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, ColorTriple>;

const FILLED_TOGGLE_BUTTON_COLORS = {
  neutralOpaqueBackground: NEUTRAL_COLORS,
  neutralTransparentBackground: TRANSPARENT_COLORS,
};

export type ToggleButtonColorFlags = DisabledStateFlags &
  FlagsOf<typeof FILLED_TOGGLE_BUTTON_COLORS> &
  FlagsOf<typeof TOGGLE_BUTTON_COLORS> & { onBackgroundColorRef?: ColorRef };

export const getToggleButtonColorsRefs = (flags: ToggleButtonColorFlags, active: boolean): ButtonColorRefs => {
  const filledColors = getColorsForFlags<ColorTriple | undefined>(FILLED_TOGGLE_BUTTON_COLORS, flags, undefined);
  if (filledColors)
    return getFilledButtonColors([filledColors[0], active ? 'primary' : filledColors[1], filledColors[2]], flags);
  const [on, off, pressed] = getColorsForFlags<ColorTriple>(TOGGLE_BUTTON_COLORS, flags, [
    'onPrimary',
    'onPrimary',
    'containersSurfacePressNeutralTint',
  ]);
  return getUnfilledButtonColors([active ? on : off, pressed], flags);
};

export type PullDownButtonColorFlags = DisabledStateFlags & FlagsOf<typeof PULL_DOWN_BUTTON_COLORS>;
export const getPullDownButtonColorsRefs = (flags: PullDownButtonColorFlags) =>
  getFilledButtonColors(getColorsForFlags(PULL_DOWN_BUTTON_COLORS, flags, PRIMARY_COLORS), flags);

export type FloatingButtonColorFlags = DisabledStateFlags & FlagsOf<typeof FLOATING_BUTTON_COLORS>;
export const getFloatingButtonColorsRefs = (flags: FloatingButtonColorFlags) =>
  getFilledButtonColors(getColorsForFlags(FLOATING_BUTTON_COLORS, flags, PRIMARY_COLORS), flags);

// Colors of tags: [background, label and icons].
const TAG_COLORS = {
  emphasizedOpaque: ['surfaceContainerHigh', 'onSurface'],
  emphasizedTransparent: ['transparentSurfaceContainerHigh', 'onSurface'],
  live: ['liveContainerFixed', 'white'],
  neutral: ['transparentInverseSurfaceLow', 'onSurfaceVariant'],
  dim: ['transparentSurfaceContainerHigh', 'onSurfaceVariant'],
} satisfies Record<string, ColorPair>;

export type TagColorFlags = FlagsOf<typeof TAG_COLORS>;
export const getTagColorsRefs = (flags: TagColorFlags) => {
  const [backgroundColorRef, colorRef] = getColorsForFlags<ColorPair>(TAG_COLORS, flags, TAG_COLORS.emphasizedOpaque);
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
  getColorsForFlags<ColorRef>(TEXT_BUTTON_COLORS, flags, 'onSurface');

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

// Colors of a segmented button: [container, label, selected label, selected segment].
type SegmentedButtonColors = readonly [ColorRef, ColorRef, ColorRef, ColorRef];

const SEGMENTED_BUTTON_COLORS = {
  primary: ['surfaceContainer', 'onSurface', 'onPrimary', 'primary'],
  inverse: ['inverseSurface', 'transparentSurfaceContainerHigh', 'onSurface', 'surfaceContainer'],
  neutralTransparent: ['transparentSurfaceContainerHigh', 'onSurfaceVariant', 'onSurface', 'surfaceContainer'],
} satisfies Record<string, SegmentedButtonColors>;

export type SegmentedButtonV2ColorFlags = FlagsOf<typeof SEGMENTED_BUTTON_COLORS>;
export const getSegmentedButtonV2Colors = (flags: SegmentedButtonV2ColorFlags) => {
  const [backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef] =
    getColorsForFlags<SegmentedButtonColors>(
      SEGMENTED_BUTTON_COLORS,
      flags,
      SEGMENTED_BUTTON_COLORS.neutralTransparent,
    );
  return { backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef };
};
