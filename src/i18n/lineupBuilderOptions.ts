import {
  GamesImportance,
  LineupBuilderBasketballTabs,
  LineupBuilderSecondaryTabs,
  LineupBuilderTabs,
  PreferredProjection,
} from '@/constants/lineupBuilder';
import { SuggestedPlayers } from '@/constants/lineupSuggestion';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { toOption } from './toOption';

export const getLineupBuilderTabs = () => [
  toOption(LineupBuilderTabs.Classic, 'lineupBuilder.tabs.classic'),
  toOption(LineupBuilderTabs.Advanced, 'lineupBuilder.tabs.advanced'),
  toOption(LineupBuilderTabs.Form, 'lineupBuilder.tabs.form'),
];

export const getLineupBuilderSecondaryTabs = () =>
  Object.entries(LineupBuilderSecondaryTabs).map(([name, value]) => ({ name, value }));

export const getLineupBuilderBasketballTabs = () => [
  toOption(LineupBuilderBasketballTabs.Classic, 'lineupBuilder.tabs.classic'),
  toOption(LineupBuilderBasketballTabs.Vol, 'lineupBuilder.tabs.volProj'),
  toOption(LineupBuilderBasketballTabs.Games, 'lineupBuilder.tabs.games'),
  toOption(LineupBuilderBasketballTabs.Minutes, 'lineupBuilder.tabs.minutes'),
];

export const getLineupBuilderAvailabilityStatus = () => [
  toOption('all', 'filters.availabilityStatus.all'),
  toOption(AvailabilityStatuses.Available, 'filters.availabilityStatus.good'),
  toOption(AvailabilityStatuses.Suspension, 'filters.availabilityStatus.suspended'),
  toOption(AvailabilityStatuses.Injury, 'filters.availabilityStatus.injured'),
];

// Settings for basketball lineup suggestions

export const getPreferredProjectionOptions = () => {
  const { Ceiling, Upside, Regular, Downside, Floor } = PreferredProjection;
  return [Ceiling, Upside, Regular, Downside, Floor].map((value) =>
    toOption(value, `lineupBuilder.suggestion.settings.preferredProjection.${value}`),
  );
};

export const getGamesImportanceOptions = () =>
  Object.values(GamesImportance).map((value) =>
    toOption(`${value}` as const, `lineupBuilder.suggestion.settings.gamesImportance.${value}`),
  );

export const getSuggestedPlayersOptions = () => {
  const { Questionable, Injured, Picked } = SuggestedPlayers;
  return [Questionable, Injured, Picked].map((value) =>
    toOption(value, `lineupBuilder.suggestion.settings.suggestedPlayers.${value}`),
  );
};
