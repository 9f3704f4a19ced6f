import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

/** The card stands in a lineup. */
export const CardUsedTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon="EmergencyHome"
    graphicBackgroundColorRef="qualityScaleBadQualityContainerDimFixed"
    graphicColorRef="qualityScaleBadOnDimQualityContainerFixed"
    label={useWrite()('card.used')}
  />
);
