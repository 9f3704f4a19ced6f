import { Path } from 'react-native-svg';
import { useSafeTheme } from '@/hooks/useSafeTheme';
import { useThemeColor, type ThemeOptions } from '@/hooks/useThemeColor';
import { CARD_ICONS } from '@/theme/icons/cardIcons';
import type { CardIconName, IconName, MulticolorIconName, PathIconName } from '@/theme/icons/iconNames';
import { ICON_PATHS } from '@/theme/icons/iconPaths';
import { MULTICOLOR_ICONS } from '@/theme/icons/multicolorIcons';
import { getColorFromTheme, type ColorRef } from '@/theme/themeColors';
import { CardIcon } from './CardIcon';
import { SvgIcon } from './SvgIcon';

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
    <SvgIcon width={width}>
      <Path d={ICON_PATHS[name]} fill={color} />
    </SvgIcon>
  );
};

const MulticolorIcon = ({ name, width }: { name: MulticolorIconName; width?: number }) => {
  const theme = useSafeTheme();
  const { size, layers } = MULTICOLOR_ICONS[name];
  return (
    <SvgIcon size={size} width={width}>
      {layers.map(([color, path]) => (
        <Path key={path} d={path} fill={color.startsWith('#') ? color : getColorFromTheme(color as ColorRef, theme)} />
      ))}
    </SvgIcon>
  );
};

const isCardIcon = (name: IconName): name is CardIconName => name in CARD_ICONS;
const isMulticolorIcon = (name: IconName): name is MulticolorIconName => name in MULTICOLOR_ICONS;

/** Renders an icon of any kind by its name. */
export const Icon = ({ name, ...iconProps }: IconProps) => {
  if (isCardIcon(name)) return <CardIcon name={name} {...iconProps} />;
  if (isMulticolorIcon(name)) return <MulticolorIcon name={name} {...iconProps} />;
  return <PathIcon name={name} {...iconProps} />;
};
