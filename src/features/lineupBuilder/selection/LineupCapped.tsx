import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useWrite } from '@/hooks/useWrite';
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

/** "Remaining points: 40/120" */
export const LineupCappedRemainingPoints = ({ lineupCost, cappedLimit }: LineupCappedProps) => {
  const write = useWrite();
  // Costs of basketball are averages: one decimal says enough.
  const left = useLocalizeNumber()(cappedLimit - lineupCost, 1);
  return (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {`${write('lineupBuilder.remainingPts')} `}
      <Label size="small" colorRef={lineupCost > cappedLimit ? 'error' : 'onSurfaceVariant'}>
        {left}
      </Label>
      {`/${cappedLimit}`}
    </Label>
  );
};

/** How much of the points is free. */
export const LineupCappedPercentage = ({ lineupCost, cappedLimit }: LineupCappedProps) => {
  const isAbove = lineupCost > cappedLimit;
  return (
    <ProgressBar
      lineWidth={layout.width - 2 * LINEUP_BUILDER_FOOTER_HORIZONTAL_PADDING}
      progress={isAbove ? 1 : getPercentageNoInfinity(lineupCost, cappedLimit)}
      colorRef={isAbove ? 'error' : 'tertiaryFixed'}
    />
  );
};
