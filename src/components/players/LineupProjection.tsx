import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentFromNumber } from '@/i18n/displayValues';
import { getFootballStartingLineupStatusesList } from '@/i18n/playingStatusOptions';
import { TagContainer } from '@/kit/buttons/TagContainer';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { Divider } from '@/kit/themed/Divider';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';
import { singleLine } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getProjectionDetails, type ProjectionDetails } from '@/utils/projectedLineups';
import { ProjectionReliabilityIcon } from './ProjectionReliabilityIcon';

export interface LineupProjectionProps {
  projectedLineup?: ProjectedLineupRecord | null;
  /** `false` if the player has no next game. A missing projection is then shown as "N/A" instead of as pending. */
  dataIsDefined?: boolean;
  displayOnlyStarterProbability?: boolean;
}

/** Returns the background color and the color of the icons and the text. */
const getTagColorRefs = (
  { outOrSub, projectedPercentage, projectedStatus }: ProjectionDetails,
  reliability: LineupBuilderProjectionReliability,
): [ColorRef, ColorRef] => {
  const isCertain = projectedPercentage === 1 && reliability === LineupBuilderProjectionReliability.high;
  if (isCertain && projectedStatus === LineupBuilderPlayerStatus.Pick) {
    return ['qualityScaleExcellentQualityContainerDimFixed', 'qualityScaleExcellentOnDimQualityContainerFixed'];
  }
  return outOrSub
    ? ['qualityScaleVeryBadQualityContainerDimFixed', 'qualityScaleVeryBadOnDimQualityContainerFixed']
    : ['surfaceContainerLow', 'onSurfaceVariant'];
};

/** A tag that shows whether a player is expected to start their next game, to be on the bench or to be left out. */
export const LineupProjection = ({
  projectedLineup,
  dataIsDefined = true,
  displayOnlyStarterProbability,
}: LineupProjectionProps) => {
  const translate = useTranslate();
  const t = useT();
  const projectionDetails =
    projectedLineup?.guesses && getProjectionDetails(projectedLineup, displayOnlyStarterProbability);
  if (!projectionDetails || projectionDetails.projectedStatus === LineupBuilderPlayerStatus.Doubt) {
    return (
      <TagContainer backgroundColorRef="surfaceContainerLow">
        {dataIsDefined && <Icon name="HourGlass" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />}
        <Label colorRef="onSurfaceVariant" {...singleLine}>
          {dataIsDefined ? t('lineupBuilder.selection.waiting') : translate('scores.NA')}
        </Label>
      </TagContainer>
    );
  }
  const statusOption = getFootballStartingLineupStatusesList().find(
    ({ value }) => value === projectionDetails.projectedStatus,
  );
  const [backgroundColorRef, colorRef] = getTagColorRefs(projectionDetails, projectedLineup.reliabilityLevel);
  return (
    <TagContainer backgroundColorRef={backgroundColorRef}>
      <ProjectionReliabilityIcon
        projectedReliability={projectedLineup.reliabilityLevel}
        width={SMALL_ICON_WIDTH}
        colorRef={colorRef}
      />
      <Divider colorRef="transparentInverseSurfaceLow" height={SPACING.m} />
      <SpokenLabel text={statusOption?.name ?? ''}>
        <Icon name={projectionDetails.Icon} width={SMALL_ICON_WIDTH} colorRef={colorRef} />
      </SpokenLabel>
      <Label colorRef={colorRef}>{displayPercentFromNumber(projectionDetails.projectedPercentage)}</Label>
    </TagContainer>
  );
};
