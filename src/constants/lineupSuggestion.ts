/** Settings that the user can change for basketball suggestions. */
export const SuggestedSettings = {
  GamesImportance: 'gamesImportance',
  PreferredProjection: 'preferredProjection',
  SuggestedPlayers: 'suggestedPlayers',
} as const;
export type SuggestedSettings = (typeof SuggestedSettings)[keyof typeof SuggestedSettings];

/** Kinds of players who are only suggested if the settings allow it. */
export const SuggestedPlayers = {
  Injured: 'injured',
  /** Already selected in another lineup of the draft. */
  Picked: 'picked',
  Questionable: 'questionable',
} as const;
export type SuggestedPlayers = (typeof SuggestedPlayers)[keyof typeof SuggestedPlayers];

/** Which of the last two suggestions is shown. */
export const SuggestedLineup = { Previous: 0, Current: 1 } as const;
export type SuggestedLineup = (typeof SuggestedLineup)[keyof typeof SuggestedLineup];

/** Whether the user last discarded a player or changed the settings. */
export const SuggestionActions = { DiscardPlayer: 0, UpdateSettings: 1 } as const;
export type SuggestionActions = (typeof SuggestionActions)[keyof typeof SuggestionActions];

/** If a suggestion takes longer than this, a message tells the user that it is still loading. */
export const LONG_LOADING_TIME_MS = 1500;
