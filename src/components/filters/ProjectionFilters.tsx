import type { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import { LineupBuilderPlayerStatus } from '@/constants/playerStatuses';
import { useT } from '@/hooks/useT';
import type { OnPressItem, SelectedItemsSelector } from '@/i18n/listItems';
import {
  getFootballStartingLineupStatusesList,
  getLineupBuilderProjectionReliabilityOptions,
} from '@/i18n/playingStatusOptions';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';

interface OptionListProps<Value> {
  onPressItem: OnPressItem<Value>;
  selectedItemsSelector: SelectedItemsSelector<Value>;
}

/** Filters by the expected lineup status: starter, substitute or out of the squad. */
export const PlayerStatusSelector = (props: OptionListProps<LineupBuilderPlayerStatus>) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getFootballStartingLineupStatusesList()}
      label={t('filters.lineupStatus')}
    />
  );
};

/** Filters by how reliable the expected lineup status is. */
export const TrustSelector = (props: OptionListProps<LineupBuilderSelectionTrust>) => {
  const t = useT();
  return (
    <BottomSheetEmbeddedList
      {...props}
      multiChoice
      items={getLineupBuilderProjectionReliabilityOptions()}
      label={t('filters.trust.trust')}
    />
  );
};

const PROBABILITY_TITLE_KEYS: Partial<Record<LineupBuilderPlayerStatus, TextKey>> = {
  [LineupBuilderPlayerStatus.Pick]: 'filters.starterProbability',
  [LineupBuilderPlayerStatus.Miss]: 'filters.substituteProbability',
  [LineupBuilderPlayerStatus.Out]: 'filters.outOfSquadProbability',
};

interface ProjectionSelectorProps {
  /** The selected statuses. If there are none, the slider is disabled. */
  playerStatus: readonly LineupBuilderPlayerStatus[];
  /** Bounds of the combined probability, in percent. */
  playerStatusProbability: readonly [low: number, high: number];
  onValueChanged: (low: number, high: number) => void;
}

/** Filters by the combined probability of the selected statuses. */
export const ProjectionSelector = ({
  playerStatus,
  playerStatusProbability: [low, high],
  onValueChanged,
}: ProjectionSelectorProps) => {
  const t = useT();
  const [singleStatus] = playerStatus.length === 1 ? playerStatus : [];
  return (
    <BottomSheetRangeSlider
      title={t((singleStatus && PROBABILITY_TITLE_KEYS[singleStatus]) ?? 'filters.multipleProbability')}
      min={0}
      max={100}
      minValue={low}
      maxValue={high}
      disabled={!playerStatus.length}
      onValueChanged={onValueChanged}
    />
  );
};
