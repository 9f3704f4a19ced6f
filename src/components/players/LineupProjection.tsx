import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentFromNumber } from '@/i18n/displayValues';
import { getFootballStartingLineupStatusesList } from '@/i18n/playingStatusOptions';
import { TagFrame } from '@/kit/buttons/TagFrame';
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
  /** Whether the player's next game is known. If it is, a missing projection is shown as pending instead of N/A. */
  dataIsDefined?: boolean;
  displayOnlyStarterProbability?: boolean;
}

/** Returns the background color and the color of the icons and the text. */
const getColors = (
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
      <TagFrame backgroundColorRef="surfaceContainerLow">
        {dataIsDefined && <Icon name="HourGlass" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />}
        <Label colorRef="onSurfaceVariant" {...singleLine}>
          {dataIsDefined ? t('lineupBuilder.selection.waiting') : translate('scores.NA')}
        </Label>
      </TagFrame>
    );
  }
  const statusOption = getFootballStartingLineupStatusesList().find(
    ({ value }) => value === projectionDetails.projectedStatus,
  );
  const [backgroundColorRef, colorRef] = getColors(projectionDetails, projectedLineup.reliabilityLevel);
  return (
    <TagFrame backgroundColorRef={backgroundColorRef}>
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
    </TagFrame>
  );
};
