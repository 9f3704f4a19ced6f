import { Path } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { CardName, IconName, PaintedName, PathName } from '@/theme/icons/iconNames';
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

const PathIcon = ({ name, width, colorRef = 'onSurface', forceDark, forceLight }: IconProps & { name: PathName }) => {
  const color = useThemeColor(colorRef, { forceDark, forceLight });
  return (
    <IconFrame width={width}>
      <Path d={ICON_PATHS[name]} fill={color} />
    </IconFrame>
  );
};

const PaintedIcon = ({ name, width }: { name: PaintedName; width?: number }) => {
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

const isCard = (name: IconName): name is CardName => name in CARD_ICONS;
const isPainted = (name: IconName): name is PaintedName => name in PAINTED_ICONS;

/** Any icon of the app, by name. */
export const Icon = ({ name, ...look }: IconProps) => {
  if (isCard(name)) return <CardIcon name={name} {...look} />;
  if (isPainted(name)) return <PaintedIcon name={name} {...look} />;
  return <PathIcon name={name} {...look} />;
};
