/**
 * Ids of records with unusual data, for tests and demos. Most of them are unusual because the code that generates them
 * calls `isEdgeCase`.
 */
export const EDGE_CASE_IDS = {
  clubWithoutLogo: 'toronto-toronto-ontario',
  managerWithoutPicture: 'nina-valcroze',
  // Most of these players are from Arsenal, because its game comes first in most gameweeks.
  playerWithoutPicture: 'p00008',
  playerWithoutSport: 'p00009',
  playerWithoutFortyGameAverage: 'p00016',
  playerWithSingleName: 'p00012',
  playerWithLongName: 'p00013',
  playerWithApostrophe: 'p00014',
  playerWithHyphen: 'p00021',
  playerWithAccents: 'p00022',
  /** Two players with the same name. */
  namesake: 'p00056',
  otherNamesake: 'p00057',
  /** Changed clubs in February 2026. */
  playerWhoMoved: 'p00020',
  playerWithoutClub: 'p01441',
  playerWithoutNextGame: 'p01442',
  playerWithoutCards: 'p01453',
  playerWithoutPrices: 'p00010',
  playerWithoutInSeasonPrice: 'p00011',
  /** The floor price of the player's limited cards is always 0.0523 ETH. */
  playerWithKnownFloor: 'p00015',
  /** The player's limited cards cost a few cents, which rounds to 0 ETH. */
  playerWithTinyPrice: 'p00024',
  /** The main account owns this card and is selling it. */
  cardWithoutSeason: '0x0008d1810020',
  // First digits of the ids of bundles in one slot of the market. All bundles in the slot are edge cases, so one of
  // each kind is always for sale.
  bundlesWithoutFloor: '40001',
  bundlesWithoutPicture: '40002',
  /** The floor price of the player's unique cards is always 1,250 ETH. */
  playerWithHugePrice: 'p00019',
} as const;

export type Role = keyof typeof EDGE_CASE_IDS;
export const isEdgeCase = (edgeCase: Role, id: string) => EDGE_CASE_IDS[edgeCase] === id;
