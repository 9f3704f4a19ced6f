import type { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useTranslate } from '@/hooks/useTranslate';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import {
  getFootballStartingLineupStatusesList,
  getLineupBuilderProjectionReliabilityOptions,
} from '@/i18n/playingStatusOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { upperFirst } from '@/utils/upperFirst';

interface SelectorProps<Value> {
  onPressItem: OnPressItem<Value>;
  selectedItemsSelector: SelectedItems<Value>;
}

/** Whether a player is expected to start, to sit on the bench or to be left out. */
export const PlayerStatusSelector = (props: SelectorProps<LineupBuilderPlayerStatus>) => {
  const translate = useTranslate();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getFootballStartingLineupStatusesList()}
      label={upperFirst(translate('filters.lineupStatus'))}
    />
  );
};

/** How sure that expectation is. */
export const TrustSelector = (props: SelectorProps<LineupBuilderSelectionTrust>) => {
  const translate = useTranslate();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getLineupBuilderProjectionReliabilityOptions()}
      label={upperFirst(translate('filters.trust.trust'))}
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
  const translate = useTranslate();
  const [only] = playerStatus.length === 1 ? playerStatus : [];
  return (
    <BottomSheetRangeSlider
      title={upperFirst(translate((only && PROBABILITIES[only]) ?? 'filters.multipleProbability'))}
      min={0}
      max={100}
      minValue={low}
      maxValue={high}
      disabled={!playerStatus.length}
      onValueChanged={onValueChanged}
    />
  );
};
