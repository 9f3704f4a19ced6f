/** The page size of the lists in a gallery. */
export const GALLERY_CARDS_BATCH_SIZE = 20;

/** The maximum of the rank slider in the rewards filters. If it is selected, all worse ranks are included too. */
export const MAX_RANK_LIMIT = 1000;

/** The minimum, maximum and default number of cards per row in a gallery's grid. */
export const GALLERY_MIN_CARDS_BY_LINE = 1;
export const GALLERY_MAX_CARDS_BY_LINE = 6;
export const GALLERY_DEFAULT_CARDS_BY_LINE = 3;

/** The score at which a collection reaches each level, starting with level 1. */
export const COLLECTIONS_LEVELS_POINTS = [50, 100, 250, 500, 750] as const;

export const CollectionsSortOrder = {
  BonusDesc: 'bonusDesc',
  BonusAsc: 'bonusAsc',
  Scarcity: 'scarcity',
  Season: 'season',
} as const;
export type CollectionsSortOrder = (typeof CollectionsSortOrder)[keyof typeof CollectionsSortOrder];

/** Sort orders of the cards in a collection. `Power` keeps the server's order. */
export const CardsSortOrder = { Power: 'power', Position: 'position', ShirtNumber: 'shirtNumber' } as const;
export type CardsSortOrder = (typeof CardsSortOrder)[keyof typeof CardsSortOrder];

export const TransactionDateTypeFilter = { AllTime: 'allTime', LastDay: 'lastDay', Range: 'range' } as const;
export type TransactionDateTypeFilter = (typeof TransactionDateTypeFilter)[keyof typeof TransactionDateTypeFilter];
