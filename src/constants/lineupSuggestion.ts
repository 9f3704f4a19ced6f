/** What a manager may set for the lineups that are suggested to him. */
export const SuggestedSettings = {
  GamesImportance: 'gamesImportance',
  PreferredProjection: 'preferredProjection',
  SuggestedPlayers: 'suggestedPlayers',
} as const;
export type SuggestedSettings = (typeof SuggestedSettings)[keyof typeof SuggestedSettings];

/** Whom a lineup may hold beside the players who are surely available. */
export const SuggestedPlayers = {
  Injured: 'injured',
  /** In other lineups of the draft. */
  Picked: 'picked',
  Questionable: 'questionable',
} as const;
export type SuggestedPlayers = (typeof SuggestedPlayers)[keyof typeof SuggestedPlayers];

/** Which of the two last suggestions is shown. */
export const SuggestedLineup = { Previous: 0, Current: 1 } as const;
export type SuggestedLineup = (typeof SuggestedLineup)[keyof typeof SuggestedLineup];

/** What has brought the current suggestion. */
export const SuggestionActions = { DiscardPlayer: 0, UpdateSettings: 1 } as const;
export type SuggestionActions = (typeof SuggestionActions)[keyof typeof SuggestionActions];

/** From then on the manager is told that a new lineup takes its time. */
export const LONG_LOADING_TIME_MS = 1500;
