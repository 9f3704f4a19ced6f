import { Path } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { CARD_ICONS, CardIcon } from './CardIcon';
import { ICON_PATHS } from './iconPaths';
import { IconFrame } from './IconFrame';
import { PAINTED_ICONS } from './paintedIcons';

type PathName = keyof typeof ICON_PATHS;
type CardName = keyof typeof CARD_ICONS;
type PaintedName = keyof typeof PAINTED_ICONS;
export type IconName = PathName | CardName | PaintedName;

export interface IconProps extends ThemeOptions {
  name: IconName;
  width?: number;
  colorRef?: ColorRef;
}

const PathIcon = ({ name, width, colorRef = 'onSurface', forceDark, forceLight }: IconProps & { name: PathName }) => {
  'use memo';
  const color = useThemeColor(colorRef, { forceDark, forceLight });
  return (
    <IconFrame width={width}>
      <Path d={ICON_PATHS[name]} fill={color} />
    </IconFrame>
  );
};

const PaintedIcon = ({ name, width }: { name: PaintedName; width?: number }) => {
  'use memo';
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
