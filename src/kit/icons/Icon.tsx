import { Path } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { CardIconName, IconName, PaintedIconName, PathIconName } from '@/theme/icons/iconNames';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import { PAINTED_ICONS } from '@/theme/icons/paintedIcons';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { CardIcon } from './CardIcon';
import { IconFrame } from './IconFrame';

export interface IconProps extends ThemeOptions {
  name: IconName;
  width?: number;
  colorRef?: ColorRef;
}

const PathIcon = ({
  name,
  width,
  colorRef = 'onSurface',
  forceDark,
  forceLight,
}: IconProps & { name: PathIconName }) => {
  const color = useThemeColor(colorRef, { forceDark, forceLight });
  return (
    <IconFrame width={width}>
      <Path d={ICON_PATHS[name]} fill={color} />
    </IconFrame>
  );
};

const PaintedIcon = ({ name, width }: { name: PaintedIconName; width?: number }) => {
  const theme = useSafeTheme();
  const { size, layers } = PAINTED_ICONS[name];
  return (
    <IconFrame size={size} width={width}>
      {layers.map(([color, path]) => (
        <Path key={path} d={path} fill={color.startsWith('#') ? color : getColorFromTheme(color as ColorRef, theme)} />
      ))}
    </IconFrame>
  );
};

const isCardIcon = (name: IconName): name is CardIconName => name in CARD_ICONS;
const isPaintedIcon = (name: IconName): name is PaintedIconName => name in PAINTED_ICONS;

/** Renders an icon of any kind by its name. */
export const Icon = ({ name, ...iconProps }: IconProps) => {
  if (isCardIcon(name)) return <CardIcon name={name} {...iconProps} />;
  if (isPaintedIcon(name)) return <PaintedIcon name={name} {...iconProps} />;
  return <PathIcon name={name} {...iconProps} />;
};
