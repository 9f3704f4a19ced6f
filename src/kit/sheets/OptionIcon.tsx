import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import type { IconName } from '@/theme/icons/iconNames';
import { DEFAULT_ICON_WIDTH } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

interface OptionIconProps {
  icon?: IconName;
  logoUrl?: string;
  colorRef?: ColorRef;
  width?: number;
}

/** Icon or logo in front of a row's label. */
export const OptionIcon = ({ icon, logoUrl, colorRef, width = DEFAULT_ICON_WIDTH }: OptionIconProps) => (
  <>
    {icon && <Icon name={icon} colorRef={colorRef} width={width} />}
    {logoUrl !== undefined && <TeamImage source={logoUrl} length={width} />}
  </>
);
