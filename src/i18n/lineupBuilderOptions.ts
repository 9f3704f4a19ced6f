import {
  GamesImportance,
  LineupBuilderBasketballTabs,
  LineupBuilderSecondaryTabs,
  LineupBuilderTabs,
  PreferredProjection,
} from '@/constants/lineupBuilder';
import { SuggestedPlayers } from '@/constants/lineupSuggestion';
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

// What basketball lineups are suggested by

export const getPreferredProjectionOptions = () => {
  const { Ceiling, Upside, Regular, Downside, Floor } = PreferredProjection;
  return [Ceiling, Upside, Regular, Downside, Floor].map((value) =>
    optionOf(`lineupBuilder.suggestion.settings.preferredProjection.${value}`, value),
  );
};

export const getGamesImportanceOptions = () =>
  Object.values(GamesImportance).map((value) =>
    optionOf(`lineupBuilder.suggestion.settings.gamesImportance.${value}`, `${value}` as const),
  );

export const getSuggestedPlayersOptions = () => {
  const { Questionable, Injured, Picked } = SuggestedPlayers;
  return [Questionable, Injured, Picked].map((value) =>
    optionOf(`lineupBuilder.suggestion.settings.suggestedPlayers.${value}`, value),
  );
};
