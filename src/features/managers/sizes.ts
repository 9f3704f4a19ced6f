/** The line with a manager's place, picture and name. */
export const MANAGER_GAMEWEEK_PERFORMANCE_CARD_BASE_HEIGHT = 63;
/** Of the placeholder for a card. */
export const MANAGER_WATCH_LIST_ITEM_HEIGHT = 163;
