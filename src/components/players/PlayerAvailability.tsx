import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Spoken } from '@/kit/text/Spoken';
import type { Availability } from '@/records/players';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getAvailabilityIcon, getAvailabilityWord } from '@/utils/availability';

export interface PlayerAvailabilityProps {
  playerAvailability: Availability;
  big?: boolean;
}

/** Whether a player can play, as an icon. */
export const PlayerAvailability = ({ playerAvailability, big = false }: PlayerAvailabilityProps) => {
  const write = useWrite();
  const icon = getAvailabilityIcon(playerAvailability);
  const isDoubtful = playerAvailability.status === AvailabilityStatuses.GameTimeDecision;
  return (
    icon && (
      <Spoken
        text={write(
          isDoubtful
            ? 'playerAvailability.gameTimeDecision'
            : `playerAvailability.statuses.${getAvailabilityWord(playerAvailability)}`,
        )}
      >
        <Icon name={icon} width={big ? DEFAULT_ICON_WIDTH : SMALL_ICON_WIDTH} />
      </Spoken>
    )
  );
};
