import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPercentFromNumber } from '@/i18n/displayValues';
import { getFootballStartingLineupStatusesList } from '@/i18n/playingStatusOptions';
import { TagFrame } from '@/kit/buttons/TagFrame';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
import { Divider } from '@/kit/themed/Divider';
import type { ProjectedLineupRecord } from '@/records/lineupBuilder';
import { singleLine } from '@/theme/fonts';
import { SMALL_ICON_WIDTH, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { getProjectionDetails, type ProjectionDetails } from '@/utils/projectedLineups';
import { ProjectionReliabilityIcon } from './ProjectionReliabilityIcon';

export interface LineupProjectionProps {
  projectedLineup?: ProjectedLineupRecord | null;
  /** His next game is known: a projection that is missing is still to come. */
  dataIsDefined?: boolean;
  displayOnlyStarterProbability?: boolean;
}

/** The pill's colour, and that of what it says. */
const getColors = (
  { outOrSub, projectedPercentage, projectedStatus }: ProjectionDetails,
  reliability: LineupBuilderProjectionReliability,
): [ColorRef, ColorRef] => {
  const isSure = projectedPercentage === 1 && reliability === LineupBuilderProjectionReliability.high;
  if (isSure && projectedStatus === LineupBuilderPlayerStatus.Pick) {
    return ['qualityScaleExcellentQualityContainerDimFixed', 'qualityScaleExcellentOnDimQualityContainerFixed'];
  }
  return outOrSub
    ? ['qualityScaleVeryBadQualityContainerDimFixed', 'qualityScaleVeryBadOnDimQualityContainerFixed']
    : ['surfaceContainerLow', 'onSurfaceVariant'];
};

/** Whether a player is expected to start his next game, to sit on the bench or to be left out. */
export const LineupProjection = ({
  projectedLineup,
  dataIsDefined = true,
  displayOnlyStarterProbability,
}: LineupProjectionProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const details = projectedLineup?.guesses && getProjectionDetails(projectedLineup, displayOnlyStarterProbability);
  if (!details || details.projectedStatus === LineupBuilderPlayerStatus.Doubt) {
    return (
      <TagFrame backgroundColorRef="surfaceContainerLow">
        {dataIsDefined && <Icon name="HourGlass" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />}
        <Label colorRef="onSurfaceVariant" {...singleLine}>
          {dataIsDefined ? write('lineupBuilder.selection.waiting') : translate('scores.NA')}
        </Label>
      </TagFrame>
    );
  }
  const expected = getFootballStartingLineupStatusesList().find(({ value }) => value === details.projectedStatus);
  const [backgroundColorRef, colorRef] = getColors(details, projectedLineup.reliabilityLevel);
  return (
    <TagFrame backgroundColorRef={backgroundColorRef}>
      <ProjectionReliabilityIcon
        projectedReliability={projectedLineup.reliabilityLevel}
        width={SMALL_ICON_WIDTH}
        colorRef={colorRef}
      />
      <Divider colorRef="transparentInverseSurfaceLow" height={SPACING.m} />
      <Spoken text={expected?.name ?? ''}>
        <Icon name={details.Icon} width={SMALL_ICON_WIDTH} colorRef={colorRef} />
      </Spoken>
      <Label colorRef={colorRef}>{displayPercentFromNumber(details.projectedPercentage)}</Label>
    </TagFrame>
  );
};
