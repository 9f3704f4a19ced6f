import type { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useWrite } from '@/hooks/useWrite';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import {
  getFootballStartingLineupStatusesList,
  getLineupBuilderProjectionReliabilityOptions,
} from '@/i18n/playingStatusOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';

interface SelectorProps<Value> {
  onPressItem: OnPressItem<Value>;
  selectedItemsSelector: SelectedItems<Value>;
}

/** Whether a player is expected to start, to sit on the bench or to be left out. */
export const PlayerStatusSelector = (props: SelectorProps<LineupBuilderPlayerStatus>) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getFootballStartingLineupStatusesList()}
      label={write('filters.lineupStatus')}
    />
  );
};

/** How sure that expectation is. */
export const TrustSelector = (props: SelectorProps<LineupBuilderSelectionTrust>) => {
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getLineupBuilderProjectionReliabilityOptions()}
      label={write('filters.trust.trust')}
    />
  );
};

const PROBABILITIES: Partial<Record<LineupBuilderPlayerStatus, TextKey>> = {
  [LineupBuilderPlayerStatus.Pick]: 'filters.starterProbability',
  [LineupBuilderPlayerStatus.Miss]: 'filters.substituteProbability',
  [LineupBuilderPlayerStatus.Out]: 'filters.outOfSquadProbability',
};

interface ProjectionSelectorProps {
  /** The chosen ones; without any there is nothing to set. */
  playerStatus: readonly LineupBuilderPlayerStatus[];
  /** In per cent. */
  playerStatusProbability: readonly [low: number, high: number];
  onValueChanged: (low: number, high: number) => void;
}

/** How likely the chosen statuses are to be, together. */
export const ProjectionSelector = ({
  playerStatus,
  playerStatusProbability: [low, high],
  onValueChanged,
}: ProjectionSelectorProps) => {
  const write = useWrite();
  const [only] = playerStatus.length === 1 ? playerStatus : [];
  return (
    <BottomSheetRangeSlider
      title={write((only && PROBABILITIES[only]) ?? 'filters.multipleProbability')}
      min={0}
      max={100}
      minValue={low}
      maxValue={high}
      disabled={!playerStatus.length}
      onValueChanged={onValueChanged}
    />
  );
};
