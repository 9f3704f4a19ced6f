import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

/** Marks a card that is used in a lineup. */
export const CardUsedTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon="EmergencyHome"
    graphicBackgroundColorRef="qualityScaleBadQualityContainerDimFixed"
    graphicColorRef="qualityScaleBadOnDimQualityContainerFixed"
    label={useT()('card.used')}
  />
);
