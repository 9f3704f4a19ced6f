import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';
import { getAvailabilityIcon, getAvailabilityTranslationKey } from '@/utils/availability';

export interface PlayerAvailabilityProps {
  playerAvailability: PlayerAvailabilityRecord;
  big?: boolean;
}

/** An icon that shows whether a player can play. */
export const PlayerAvailability = ({ playerAvailability, big = false }: PlayerAvailabilityProps) => {
  const t = useT();
  const icon = getAvailabilityIcon(playerAvailability);
  const isDoubtful = playerAvailability.status === AvailabilityStatuses.GameTimeDecision;
  return (
    icon && (
      <SpokenLabel
        text={t(
          isDoubtful
            ? 'playerAvailability.gameTimeDecision'
            : `playerAvailability.statuses.${getAvailabilityTranslationKey(playerAvailability)}`,
        )}
      >
        <Icon name={icon} width={big ? DEFAULT_ICON_WIDTH : SMALL_ICON_WIDTH} />
      </SpokenLabel>
    )
  );
};
