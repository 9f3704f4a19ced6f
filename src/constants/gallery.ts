/** The number of cards that a gallery loads at a time. */
export const GALLERY_CARDS_BATCH_SIZE = 20;

/** The end of the rank slider in the rewards filters. It also includes all worse ranks. */
export const MAX_RANK_LIMIT = 1000;

/** Limits and default for the number of cards per line in a gallery's grid. */
export const GALLERY_MIN_CARDS_BY_LINE = 1;
export const GALLERY_MAX_CARDS_BY_LINE = 6;
export const GALLERY_DEFAULT_CARDS_BY_LINE = 3;

/** The score that a collection needs for each level. */
export const COLLECTIONS_LEVELS_POINTS = [50, 100, 250, 500, 750] as const;

export const CollectionsSortOrder = {
  BonusDesc: 'bonusDesc',
  BonusAsc: 'bonusAsc',
  Scarcity: 'scarcity',
  Season: 'season',
} as const;
export type CollectionsSortOrder = (typeof CollectionsSortOrder)[keyof typeof CollectionsSortOrder];

/** `Power` keeps the order in which the server returns the cards. */
export const CardsSortOrder = { Power: 'power', Position: 'position', ShirtNumber: 'shirtNumber' } as const;
export type CardsSortOrder = (typeof CardsSortOrder)[keyof typeof CardsSortOrder];

export const TransactionDateTypeFilter = { AllTime: 'allTime', LastDay: 'lastDay', Range: 'range' } as const;
export type TransactionDateTypeFilter = (typeof TransactionDateTypeFilter)[keyof typeof TransactionDateTypeFilter];
