/** Height of the row with a manager's rank, avatar and name. */
export const MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT = 63;
/** Height of the placeholder for a manager's card. */
export const MANAGER_WATCH_LIST_ITEM_HEIGHT = 163;
