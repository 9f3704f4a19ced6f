/**
 * Ids of records with unusual data, for tests and demos. The code that generates a record calls `isEdgeCase` to find
 * out whether it should be unusual.
 */
export const EDGE_CASES = {
  clubWithoutLogo: 'toronto-toronto-ontario',
  managerWithoutPicture: 'nina-valcroze',
  // Most of these players are from Arsenal and Chelsea, because their games come first in every list.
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
  /** The player's limited cards always cost 0.0523 ETH. */
  playerWithKnownFloor: 'p00015',
  /** The player's limited cards cost a few cents, which rounds to 0 ETH. */
  playerWithTinyPrice: 'p00024',
  /** The main account owns this card and has it for sale. */
  cardWithoutSeason: '0x0008d1810020',
  // The ids of bundles in a certain slot of the market begin with these digits. All bundles in the slot are edge cases,
  // so one of each kind is always for sale.
  bundlesWithoutFloor: '40001',
  bundlesWithoutPicture: '40002',
  /** The player's unique card costs 1,250 ETH. */
  playerWithHugePrice: 'p00019',
} as const;

export type Role = keyof typeof EDGE_CASES;
export const isEdgeCase = (edgeCase: Role, id: string) => EDGE_CASES[edgeCase] === id;
