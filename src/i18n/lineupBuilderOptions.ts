import {
  GamesImportance,
  LineupBuilderBasketballTabs,
  LineupBuilderSecondaryTabs,
  LineupBuilderTabs,
  PreferredProjection,
} from '@/constants/lineupBuilder';
import { SuggestedPlayers } from '@/constants/lineupSuggestion';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { optionOf } from './optionOf';

export const getLineupBuilderTabs = () => [
  optionOf(LineupBuilderTabs.Classic, 'lineupBuilder.tabs.classic'),
  optionOf(LineupBuilderTabs.Advanced, 'lineupBuilder.tabs.advanced'),
  optionOf(LineupBuilderTabs.Form, 'lineupBuilder.tabs.form'),
];

export const getLineupBuilderSecondaryTabs = () =>
  Object.entries(LineupBuilderSecondaryTabs).map(([name, value]) => ({ name, value }));

export const getLineupBuilderBasketballTabs = () => [
  optionOf(LineupBuilderBasketballTabs.Classic, 'lineupBuilder.tabs.classic'),
  optionOf(LineupBuilderBasketballTabs.Vol, 'lineupBuilder.tabs.volProj'),
  optionOf(LineupBuilderBasketballTabs.Games, 'lineupBuilder.tabs.games'),
  optionOf(LineupBuilderBasketballTabs.Minutes, 'lineupBuilder.tabs.minutes'),
];

export const getLineupBuilderAvailabilityStatus = () => [
  optionOf('all', 'filters.availabilityStatus.all'),
  optionOf(AvailabilityStatuses.Available, 'filters.availabilityStatus.good'),
  optionOf(AvailabilityStatuses.Suspension, 'filters.availabilityStatus.suspended'),
  optionOf(AvailabilityStatuses.Injury, 'filters.availabilityStatus.injured'),
];

// What basketball lineups are suggested by

export const getPreferredProjectionOptions = () => {
  const { Ceiling, Upside, Regular, Downside, Floor } = PreferredProjection;
  return [Ceiling, Upside, Regular, Downside, Floor].map((value) =>
    optionOf(value, `lineupBuilder.suggestion.settings.preferredProjection.${value}`),
  );
};

export const getGamesImportanceOptions = () =>
  Object.values(GamesImportance).map((value) =>
    optionOf(`${value}` as const, `lineupBuilder.suggestion.settings.gamesImportance.${value}`),
  );

export const getSuggestedPlayersOptions = () => {
  const { Questionable, Injured, Picked } = SuggestedPlayers;
  return [Questionable, Injured, Picked].map((value) =>
    optionOf(value, `lineupBuilder.suggestion.settings.suggestedPlayers.${value}`),
  );
};
