/**
 * Odd records by their role, for tests and demonstrations. Whoever makes a record asks `isCast` whether it is to be an
 * odd one.
 */
export const CAST = {
  clubWithoutLogo: 'toronto-toronto-ontario',
  managerWithoutPicture: 'nina-valcroze',
  // Of Arsenal and Chelsea, whose games stand first in every list
  playerWithoutPicture: 'p00008',
  playerWithoutSport: 'p00009',
  playerWithoutFortyGameAverage: 'p00016',
  playerWithSingleName: 'p00012',
  playerWithLongName: 'p00013',
  playerWithApostrophe: 'p00014',
  playerWithHyphen: 'p00021',
  playerWithAccents: 'p00022',
  /** Two players of one name. */
  namesake: 'p00056',
  otherNamesake: 'p00057',
  /** He left another club in summer. */
  playerWhoMoved: 'p00020',
  playerWithoutClub: 'p01441',
  playerWithoutNextGame: 'p01442',
  playerWithoutCards: 'p01453',
  playerWithoutPrices: 'p00010',
  playerWithoutInSeasonPrice: 'p00011',
  /** His limited cards always cost 0.0523 ETH. */
  playerWithKnownFloor: 'p00015',
  /** So little that nothing is left in ETH, though there are some cents. */
  playerWithTinyPrice: 'p00024',
  /** The main account has it, and sells it. */
  cardWithoutSeason: '0x0008d1810020',
  // By the beginning of their ids: each slot always sells bundles of this kind.
  bundlesWithoutFloor: '40001',
  bundlesWithoutPicture: '40002',
  /** 1,250 ETH for his unique card. */
  playerWithHugePrice: 'p00019',
} as const;

export type Role = keyof typeof CAST;
export const isCast = (role: Role, id: string) => CAST[role] === id;
