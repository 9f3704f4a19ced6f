import { DISABLED_BUTTON_OPACITY } from './sizes';
import type { ColorRef } from './themeColors';

export interface ButtonColorsRefs {
  backgroundColorRef: ColorRef;
  /** Of icons, title and spinner. */
  iconColorRef: ColorRef;
  pressedBackgroundColorRef: ColorRef;
  opacity: number;
}

/** One flag for each row of a table. Where several are set, the first row wins. */
type FlagsOf<Table> = { [Flag in keyof Table]?: boolean };

interface StateFlags {
  disabled?: boolean;
  /** A disabled button then looks as ever, and still ignores the finger. */
  keepColorWhenDisabled?: boolean;
}

const firstSet = <Row>(table: Record<string, Row>, flags: object, otherwise: Row): Row => {
  for (const flag in table) if (flags[flag as keyof typeof flags]) return table[flag]!;
  return otherwise;
};

// Buttons with a background. A row: background, content, background while pressed.
type FilledRow = readonly [ColorRef, ColorRef, ColorRef];

const PRIMARY: FilledRow = ['primary', 'onPrimary', 'containersPrimaryPress'];
const NEUTRAL: FilledRow = ['surfaceContainer', 'onSurface', 'containersSurfacePressNeutralTint'];
const TRANSPARENT: FilledRow = [
  'transparentSurfaceContainerHigh',
  'onSurface',
  'containersSurfaceTransparentSurfacePress',
];
const DIM: FilledRow = [
  'transparentInverseSurfaceLow',
  'onSurfaceVariant',
  'containersSurfaceTransparentInverseSurfacePress',
];

const FILLED = {
  primary: PRIMARY,
  secondary: ['surfaceContainer', 'primary', 'containersSurfacePressPrimaryTint'],
  neutral: NEUTRAL,
  neutralOpaqueBackground: NEUTRAL,
  neutralAlt: ['transparentInverseSurfaceLow', 'onSurface', 'containersSurfaceTransparentInverseSurfacePress'],
  neutralTransparentBackground: TRANSPARENT,
  dim: DIM,
  bright: ['surfaceBright', 'onSurface', 'containersSurfacePressNeutralTint'],
  onSurface: ['onSurface', 'primary', 'containersPrimaryPress'],
} satisfies Record<string, FilledRow>;

const PULL_DOWN = {
  neutralOpaqueBackground: NEUTRAL,
  neutralTransparentBackground: TRANSPARENT,
  dim: DIM,
} satisfies Record<string, FilledRow>;

const FLOATING = {
  primary: PRIMARY,
  secondary: ['surfaceBright', 'primary', 'containersSurfacePressPrimaryTint'],
  neutral: ['surfaceBright', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, FilledRow>;

const filledColors = ([background, content, pressed]: FilledRow, state: StateFlags): ButtonColorsRefs =>
  state.disabled && !state.keepColorWhenDisabled
    ? {
        backgroundColorRef: 'surfaceDisable',
        iconColorRef: 'onDisable',
        pressedBackgroundColorRef: pressed,
        opacity: DISABLED_BUTTON_OPACITY,
      }
    : { backgroundColorRef: background, iconColorRef: content, pressedBackgroundColorRef: pressed, opacity: 1 };

// Buttons that show what lies behind them. A row: content, background while pressed.
type BareRow = readonly [ColorRef, ColorRef];

const BARE = {
  dim: ['onSurfaceVariant', 'containersSurfaceTransparentInverseSurfacePress'],
  neutral: ['onSurface', 'containersSurfaceTransparentInverseSurfacePress'],
  white: ['white', 'containersSurfaceTransparentWhitePressFixed'],
  primary: ['primary', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, BareRow>;

const bareColors = (
  [content, pressed]: BareRow,
  { onBackgroundColorRef = 'transparent', ...state }: StateFlags & { onBackgroundColorRef?: ColorRef },
): ButtonColorsRefs => ({
  ...filledColors([onBackgroundColorRef, content, pressed], state),
  backgroundColorRef: onBackgroundColorRef,
});

export type FilledButtonColorFlags = StateFlags & FlagsOf<typeof FILLED> & { error?: boolean };
export type IconButtonColorFlags = FilledButtonColorFlags &
  FlagsOf<typeof BARE> & {
    /** Takes the colours of a `FilledButton`. */
    filled?: boolean;
    /** The background of a button that is not filled. */
    onBackgroundColorRef?: ColorRef;
  };

export const getButtonColorsRefs = (flags: IconButtonColorFlags): ButtonColorsRefs => {
  const colors = flags.filled
    ? filledColors(firstSet(FILLED, flags, PRIMARY), flags)
    : bareColors(firstSet<BareRow>(BARE, flags, ['onPrimary', 'containersSurfacePressNeutralTint']), flags);
  return flags.error ? { ...colors, iconColorRef: 'error' } : colors;
};

// A row: content of an active button and of another one, background while pressed.
const TOGGLE = {
  dim: ['primary', 'onSurfaceVariant', 'containersSurfacePressNeutralTint'],
  neutral: ['primary', 'onSurface', 'containersSurfacePressNeutralTint'],
  white: ['white', 'white', 'containersSurfaceTransparentWhitePressFixed'],
  mono: ['onSurface', 'onSurface', 'containersSurfacePressNeutralTint'],
} satisfies Record<string, FilledRow>;

const FILLED_TOGGLE = { neutralOpaqueBackground: NEUTRAL, neutralTransparentBackground: TRANSPARENT };

export type ToggleButtonColorFlags = StateFlags &
  FlagsOf<typeof FILLED_TOGGLE> &
  FlagsOf<typeof TOGGLE> & { onBackgroundColorRef?: ColorRef };

export const getToggleButtonColorsRefs = (flags: ToggleButtonColorFlags, active: boolean): ButtonColorsRefs => {
  const filled = firstSet<FilledRow | undefined>(FILLED_TOGGLE, flags, undefined);
  if (filled) return filledColors([filled[0], active ? 'primary' : filled[1], filled[2]], flags);
  const [on, off, pressed] = firstSet<FilledRow>(TOGGLE, flags, [
    'onPrimary',
    'onPrimary',
    'containersSurfacePressNeutralTint',
  ]);
  return bareColors([active ? on : off, pressed], flags);
};

export type PullDownButtonColorFlags = StateFlags & FlagsOf<typeof PULL_DOWN>;
export const getPullDownButtonColorsRefs = (flags: PullDownButtonColorFlags) =>
  filledColors(firstSet(PULL_DOWN, flags, PRIMARY), flags);

export type FloatingButtonColorFlags = StateFlags & FlagsOf<typeof FLOATING>;
export const getFloatingButtonColorsRefs = (flags: FloatingButtonColorFlags) =>
  filledColors(firstSet(FLOATING, flags, PRIMARY), flags);

// A row: background, label and icons.
const TAG = {
  emphasizedOpaque: ['surfaceContainerHigh', 'onSurface'],
  emphasizedTransparent: ['transparentSurfaceContainerHigh', 'onSurface'],
  live: ['liveContainerFixed', 'white'],
  neutral: ['transparentInverseSurfaceLow', 'onSurfaceVariant'],
  dim: ['transparentSurfaceContainerHigh', 'onSurfaceVariant'],
} satisfies Record<string, BareRow>;

export type TagColorFlags = FlagsOf<typeof TAG>;
export const getTagColorsRefs = (flags: TagColorFlags) => {
  const [backgroundColorRef, colorRef] = firstSet<BareRow>(TAG, flags, TAG.emphasizedOpaque);
  return { backgroundColorRef, colorRef };
};

const TEXT = {
  disabled: 'surfaceDisable',
  primary: 'primary',
  neutral: 'onSurface',
  white: 'white',
  destructive: 'qualityScaleTerribleOnSurfaceContainer',
} satisfies Record<string, ColorRef>;

export type TextButtonColorFlags = FlagsOf<typeof TEXT>;
export const getTextButtonColor = (flags: TextButtonColorFlags): ColorRef =>
  firstSet<ColorRef>(TEXT, flags, 'onSurface');

export interface SegmentedButtonColorFlags {
  disabled?: boolean;
  /** The button lies on a container. */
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

// A row: container, label, selected label, selected segment.
type SegmentsRow = readonly [ColorRef, ColorRef, ColorRef, ColorRef];

const SEGMENTS = {
  primary: ['surfaceContainer', 'onSurface', 'onPrimary', 'primary'],
  inverse: ['inverseSurface', 'transparentSurfaceContainerHigh', 'onSurface', 'surfaceContainer'],
  neutralTransparent: ['transparentSurfaceContainerHigh', 'onSurfaceVariant', 'onSurface', 'surfaceContainer'],
} satisfies Record<string, SegmentsRow>;

export type SegmentedButtonV2ColorFlags = FlagsOf<typeof SEGMENTS>;
export const getSegmentedButtonV2Colors = (flags: SegmentedButtonV2ColorFlags) => {
  const [backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef] = firstSet<SegmentsRow>(
    SEGMENTS,
    flags,
    SEGMENTS.neutralTransparent,
  );
  return { backgroundColorRef, labelColorRef, selectedLabelColorRef, selectedBackgroundColorRef };
};
