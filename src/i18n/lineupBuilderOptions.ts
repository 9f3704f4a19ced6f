import {
  LineupBuilderBasketballTabs,
  LineupBuilderPickScore,
  LineupBuilderSecondaryTabs,
  LineupBuilderTabs,
} from '@/constants/lineupBuilder';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { upperFirst } from '@/utils/upperFirst';
import { translate, type TextKey } from './translate';

const optionOf = <Value>(key: TextKey, value: Value) => ({ name: upperFirst(translate(key)), value });

export const getLineupBuilderTabs = () => [
  optionOf('lineupBuilder.tabs.classic', LineupBuilderTabs.Classic),
  optionOf('lineupBuilder.tabs.advanced', LineupBuilderTabs.Advanced),
  optionOf('lineupBuilder.tabs.form', LineupBuilderTabs.Form),
];

export const getLineupBuilderSecondaryTabs = () =>
  Object.entries(LineupBuilderSecondaryTabs).map(([name, value]) => ({ name, value }));

export const getLineupBuilderBasketballTabs = () => [
  optionOf('lineupBuilder.tabs.classic', LineupBuilderBasketballTabs.Classic),
  optionOf('lineupBuilder.tabs.volProj', LineupBuilderBasketballTabs.Vol),
  optionOf('lineupBuilder.tabs.games', LineupBuilderBasketballTabs.Games),
  optionOf('lineupBuilder.tabs.minutes', LineupBuilderBasketballTabs.Minutes),
];

export const getLineupBuilderAvailabilityStatus = () => [
  optionOf('filters.availabilityStatus.all', 'all'),
  optionOf('filters.availabilityStatus.good', AvailabilityStatuses.Available),
  optionOf('filters.availabilityStatus.suspended', AvailabilityStatuses.Suspension),
  optionOf('filters.availabilityStatus.injured', AvailabilityStatuses.Injury),
];

export const getPickScoreList = () => [
  optionOf('lineupBuilder.preferences.global', LineupBuilderPickScore.Global),
  optionOf('lineupBuilder.preferences.relative', LineupBuilderPickScore.Relative),
];
