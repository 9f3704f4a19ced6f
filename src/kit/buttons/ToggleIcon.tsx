import { Icon, type IconProps } from '@/kit/icons/Icon';
import type { IconName } from '@/theme/icons/iconNames';

export const ToggleButtonIcons = {
  Favorite: 'favorite',
  Notifications: 'notifications',
  PushPin: 'pushPin',
} as const;
export type ToggleButtonIcons = (typeof ToggleButtonIcons)[keyof typeof ToggleButtonIcons];

const TOGGLE_ICON_NAMES: Record<ToggleButtonIcons, { on: IconName; off: IconName }> = {
  [ToggleButtonIcons.Favorite]: { on: 'HeartCheck', off: 'FavoriteOutline' },
  [ToggleButtonIcons.Notifications]: { on: 'NotificationsActive', off: 'NotificationsOutline' },
  [ToggleButtonIcons.PushPin]: { on: 'PushPin', off: 'PushPinOutline' },
};

export interface ToggleIconProps extends Omit<IconProps, 'name'> {
  icon: ToggleButtonIcons;
  active?: boolean;
}

export const ToggleIcon = ({ icon, active = false, ...rest }: ToggleIconProps) => (
  <Icon {...rest} name={TOGGLE_ICON_NAMES[icon][active ? 'on' : 'off']} />
);
