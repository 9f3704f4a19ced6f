import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { upperFirst } from '@/utils/upperFirst';

/** The card stands in a lineup. */
export const CardUsedTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon="EmergencyHome"
    graphicBackgroundColorRef="qualityScaleBadQualityContainerDimFixed"
    graphicColorRef="qualityScaleBadOnDimQualityContainerFixed"
    label={upperFirst(useTranslate()('card.used'))}
  />
);
