import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { ProgressBar } from '@/kit/lists/ProgressBar';
import { Label } from '@/kit/text/Label';
import { singleLine } from '@/theme/fonts';
import { layout } from '@/theme/sizes';
import { getPercentageNoInfinity } from '@/utils/numbers';
import { LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING } from './selectionSizes';

interface LineupCappedProps {
  lineupCost: number;
  cappedLimit: number;
}

/** Label such as "Remaining points: 40/120". */
export const LineupCappedRemainingPoints = ({ lineupCost, cappedLimit }: LineupCappedProps) => {
  const t = useT();
  // Basketball costs are averages, so they are rounded to one decimal.
  const remainingPoints = useLocalizeNumber()(cappedLimit - lineupCost, 1);
  return (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {`${t('lineupBuilder.remainingPts')} `}
      <Label size="small" colorRef={lineupCost > cappedLimit ? 'error' : 'onSurfaceVariant'}>
        {remainingPoints}
      </Label>
      {`/${cappedLimit}`}
    </Label>
  );
};

/** Progress bar that shows how much of the point cap is left. It is full and red if the lineup exceeds the cap. */
export const LineupCappedPercentage = ({ lineupCost, cappedLimit }: LineupCappedProps) => {
  const isOverLimit = lineupCost > cappedLimit;
  return (
    <ProgressBar
      lineWidth={layout.width - 2 * LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING}
      progress={isOverLimit ? 1 : getPercentageNoInfinity(lineupCost, cappedLimit)}
      colorRef={isOverLimit ? 'error' : 'tertiaryFixed'}
    />
  );
};
