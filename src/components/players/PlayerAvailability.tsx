import { Icon } from '@/kit/icons/Icon';
import type { Availability } from '@/records/players';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getAvailabilityIcon } from '@/utils/availability';

export interface PlayerAvailabilityProps {
  playerAvailability: Availability;
  big?: boolean;
}

/** Whether a player can play, as an icon. */
export const PlayerAvailability = ({ playerAvailability, big = false }: PlayerAvailabilityProps) => {
  const icon = getAvailabilityIcon(playerAvailability);
  return icon && <Icon name={icon} width={big ? DEFAULT_ICON_WIDTH : SMALL_ICON_WIDTH} />;
};
