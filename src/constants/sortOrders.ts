/**
 * Sort orders of lineups. Sports other than football only support `alphabetical`, `bestCurrentScore` and `bestRank`.
 */
export const LineupsSortOrders = {
  alphabetical: 'az',
  bestCurrentScore: 'curr_score',
  bestPossibleRank: 'possible_rank',
  bestPossibleScore: 'possible_score',
  bestRank: 'best_rank',
  highestLivePower: 'live',
} as const;
export type LineupsSortOrders = (typeof LineupsSortOrders)[keyof typeof LineupsSortOrders];
export const DEFAULT_LINEUP_SORT_ORDER: LineupsSortOrders = LineupsSortOrders.bestRank;

/** Sort orders for a manager's cards. Despite its name, `VX5Avg20` sorts by the average over 15 games. */
export const ManagerCardsSortOrders = {
  creationDateD: 'creationDateD',
  creationDateA: 'creationDateA',
  VX5Avg5: 'VX5Avg5',
  VX5Avg20: 'VX5Avg20',
} as const;
export type ManagerCardsSortOrders = (typeof ManagerCardsSortOrders)[keyof typeof ManagerCardsSortOrders];

export const ManagerGallerySortOrders = {
  AcquisitionDateDesc: 'creationDateD',
  AcquisitionDateAsc: 'creationDateA',
  L5Desc: 'VX5Avg5',
  L15Desc: 'VX5Avg20',
  FloorDesc: 'floorD',
  FloorAsc: 'floorA',
  ValuationDesc: 'latD',
  ValuationAsc: 'latA',
} as const;
export type ManagerGallerySortOrders = (typeof ManagerGallerySortOrders)[keyof typeof ManagerGallerySortOrders];

/** Sort orders of the gaming utility list, which is sorted by the app instead of the server. */
export const GamingUtilityListSortId = {
  PICK: 'PICK',
  PICK_WHEN_PLAY: 'PICK_WHEN_PLAY',
  PICK_WHEN_START: 'PICK_WHEN_START',
  CARDS_WON: 'CARDS_WON',
  ETH_WON: 'ETH_WON',
  TOTAL_WON: 'TOTAL_WON',
} as const;
export type GamingUtilityListSortId = (typeof GamingUtilityListSortId)[keyof typeof GamingUtilityListSortId];

/** Sort orders of the roster price list. Requests contain a sort criterion and a direction instead of these ids. */
export const RoasterPriceListSortId = {
  HIGHEST_TO_LOWEST: 'HIGHEST_TO_LOWEST',
  LOWEST_TO_HIGHEST: 'LOWEST_TO_HIGHEST',
  HIGHEST_TO_LOWEST_YESTERDAY_VARIATION: 'HIGHEST_TO_LOWEST_YESTERDAY_VARIATION',
  LOWEST_TO_HIGHEST_YESTERDAY_VARIATION: 'LOWEST_TO_HIGHEST_YESTERDAY_VARIATION',
  HIGHEST_TO_LOWEST_WEEK_VARIATION: 'HIGHEST_TO_LOWEST_WEEK_VARIATION',
  LOWEST_TO_HIGHEST_WEEK_VARIATION: 'LOWEST_TO_HIGHEST_WEEK_VARIATION',
} as const;
export type RoasterPriceListSortId = (typeof RoasterPriceListSortId)[keyof typeof RoasterPriceListSortId];

export const OverviewListSortId = {
  BY_POINTS: 'BY_POINTS',
  BY_POSITION: 'BY_POSITION',
} as const;
export type OverviewListSortId = (typeof OverviewListSortId)[keyof typeof OverviewListSortId];

export const WatchlistsSortOrders = {
  UpdatedAsc: 'updated asc',
  UpdatedDesc: 'updated desc',
  Relevance: 'relevance',
  CreatedDesc: 'created desc',
  CreatedAsc: 'created asc',
  NbFollowersDesc: 'nbFollowers desc',
  NbFollowersAsc: 'nbFollowers asc',
  NbItemsDesc: 'nbItems desc',
  NbItemsAsc: 'nbItems asc',
  NameAsc: 'name asc',
  NameDesc: 'name desc',
} as const;
export type WatchlistsSortOrders = (typeof WatchlistsSortOrders)[keyof typeof WatchlistsSortOrders];

export const PlayersInWatchlistsSortOrders = {
  RealTimeLimitedAsc: 'realTimeLimited asc',
  RealTimeLimitedDesc: 'realTimeLimited desc',
  RealTimeRareAsc: 'realTimeRare asc',
  RealTimeRareDesc: 'realTimeRare desc',
  RealTimeSuperRareAsc: 'realTimeSuperRare asc',
  RealTimeSuperRareDesc: 'realTimeSuperRare desc',
  RealTimeUniqueAsc: 'realTimeUnique asc',
  RealTimeUniqueDesc: 'realTimeUnique desc',
  RankingPositionAsc: 'rankingPosition asc',
  RankingPositionDesc: 'rankingPosition desc',
  RankingOverallAsc: 'rankingOverall asc',
  RankingOverallDesc: 'rankingOverall desc',
  L5Asc: 'l5 asc',
  L5Desc: 'l5 desc',
  L15Asc: 'l15 asc',
  L15Desc: 'l15 desc',
  L40Asc: 'l40 asc',
  L40Desc: 'l40 desc',
  AddedAsc: 'added asc',
  AddedDesc: 'added desc',
} as const;
export type PlayersInWatchlistsSortOrders =
  (typeof PlayersInWatchlistsSortOrders)[keyof typeof PlayersInWatchlistsSortOrders];

export const ManagersGameweekPerformanceSortOrders = {
  rankAsc: 'rank asc',
  rankDesc: 'rank desc',
  nameAsc: 'name asc',
  nameDesc: 'name desc',
  rewardsLimitedAsc: 'rewardsLimited asc',
  rewardsLimitedDesc: 'rewardsLimited desc',
  rewardsRareAsc: 'rewardsRare asc',
  rewardsRareDesc: 'rewardsRare desc',
  rewardsSuperRareAsc: 'rewardsSuperRare asc',
  rewardsSuperRareDesc: 'rewardsSuperRare desc',
  rewardsUniqueAsc: 'rewardsUnique asc',
  rewardsUniqueDesc: 'rewardsUnique desc',
  vx5WinsAsc: 'vx5Wins asc',
  vx5WinsDesc: 'vx5Wins desc',
  ethEarnedAsc: 'ethEarned asc',
  ethEarnedDesc: 'ethEarned desc',
  addedAsc: 'added asc',
  addedDesc: 'added desc',
} as const;
export type ManagersGameweekPerformanceSortOrders =
  (typeof ManagersGameweekPerformanceSortOrders)[keyof typeof ManagersGameweekPerformanceSortOrders];

/**
 * Sort orders for managers in a tournament. The translation keys of the two `gwPoints` orders are "gwPoint asc" and
 * "gwPoint desc".
 */
export const ManagersTournamentPerformanceSortOrders = {
  rankAsc: 'rank asc',
  rankDesc: 'rank desc',
  nameAsc: 'name asc',
  nameDesc: 'name desc',
  lineupAsc: 'lineup asc',
  lineupDesc: 'lineup desc',
  rewardsAsc: 'rewards asc',
  rewardsDesc: 'rewards desc',
  gwRankAsc: 'gwRank asc',
  gwRankDesc: 'gwRank desc',
  gwPointsAsc: 'gwPoints asc',
  gwPointsDesc: 'gwPoints desc',
  addedAsc: 'added asc',
  addedDesc: 'added desc',
} as const;
export type ManagersTournamentPerformanceSortOrders =
  (typeof ManagersTournamentPerformanceSortOrders)[keyof typeof ManagersTournamentPerformanceSortOrders];

export const ImpactPlayersSortOrders = {
  impactScoreAsc: 'impactScore asc',
  impactScoreDesc: 'impactScore desc',
  cardsUsedAsc: 'cardsUsed asc',
  cardsUsedDesc: 'cardsUsed desc',
  playerScoreAsc: 'playerScore asc',
  playerScoreDesc: 'playerScore desc',
} as const;
export type ImpactPlayersSortOrders = (typeof ImpactPlayersSortOrders)[keyof typeof ImpactPlayersSortOrders];

export const TransactionsSortOrders = {
  dateAsc: 'date asc',
  dateDesc: 'date desc',
  sentAmountAsc: 'sentAmount asc',
  sentAmountDesc: 'sentAmount desc',
  receivedAmountAsc: 'receivedAmount asc',
  receivedAmountDesc: 'receivedAmount desc',
} as const;
export type TransactionsSortOrders = (typeof TransactionsSortOrders)[keyof typeof TransactionsSortOrders];

export const CardNotificationsSortOrders = {
  RealTimeLimitedAsc: 'realTimeLimited asc',
  RealTimeLimitedDesc: 'realTimeLimited desc',
  BmpLimitedAsc: 'bmpLimited asc',
  BmpLimitedDesc: 'bmpLimited desc',
  RealTimeRareAsc: 'realTimeRare asc',
  RealTimeRareDesc: 'realTimeRare desc',
  BmpRareAsc: 'bmpRare asc',
  BmpRareDesc: 'bmpRare desc',
  RealTimeSuperRareAsc: 'realTimeSuperRare asc',
  RealTimeSuperRareDesc: 'realTimeSuperRare desc',
  BmpSuperRareAsc: 'bmpSuperRare asc',
  BmpSuperRareDesc: 'bmpSuperRare desc',
  RealTimeUniqueAsc: 'realTimeUnique asc',
  RealTimeUniqueDesc: 'realTimeUnique desc',
  BmpUniqueAsc: 'bmpUnique asc',
  BmpUniqueDesc: 'bmpUnique desc',
  UpdatedAsc: 'updated asc',
  UpdatedDesc: 'updated desc',
} as const;
export type CardNotificationsSortOrders =
  (typeof CardNotificationsSortOrders)[keyof typeof CardNotificationsSortOrders];

export const CollectionSortOrders = {
  BonusDesc: 'bonus desc',
  BonusAsc: 'bonus asc',
  ScarcityDesc: 'scarcity desc',
  ScarcityAsc: 'scarcity asc',
  SeasonDesc: 'season desc',
  SeasonAsc: 'season asc',
} as const;
export type CollectionSortOrders = (typeof CollectionSortOrders)[keyof typeof CollectionSortOrders];

export const PlayerRankingsSortOrders = {
  average5Asc: 'avg5 asc',
  average5Desc: 'avg5 desc',
  decisive5Asc: 'd5 asc',
  decisive5Desc: 'd5 desc',
  allAround5Asc: 'aa5 asc',
  allAround5Desc: 'aa5 desc',
  average20Asc: 'avg20 asc',
  average20Desc: 'avg20 desc',
  decisive20Asc: 'd20 asc',
  decisive20Desc: 'd20 desc',
  allAround20Asc: 'aa20 asc',
  allAround20Desc: 'aa20 desc',
  average40Asc: 'avg40 asc',
  average40Desc: 'avg40 desc',
  decisive40Asc: 'd40 asc',
  decisive40Desc: 'd40 desc',
  allAround40Asc: 'aa40 asc',
  allAround40Desc: 'aa40 desc',
  valuationLimitedAsc: 'l_avg asc',
  valuationLimitedDesc: 'l_avg desc',
  valuationRareAsc: 'r_avg asc',
  valuationRareDesc: 'r_avg desc',
  valuationSuperRareAsc: 'sr_avg asc',
  valuationSuperRareDesc: 'sr_avg desc',
  minutes10Asc: 'minutes10 asc',
  minutes10Desc: 'minutes10 desc',
  points10Asc: 'points10 asc',
  points10Desc: 'points10 desc',
  rebounds10Asc: 'rebounds10 asc',
  rebounds10Desc: 'rebounds10 desc',
  assists10Asc: 'assists10 asc',
  assists10Desc: 'assists10 desc',
  fppm10Asc: 'fppm10 asc',
  fppm10Desc: 'fppm10 desc',
  minutes40Asc: 'minutes40 asc',
  minutes40Desc: 'minutes40 desc',
  points40Asc: 'points40 asc',
  points40Desc: 'points40 desc',
  rebounds40Asc: 'rebounds40 asc',
  rebounds40Desc: 'rebounds40 desc',
  assists40Asc: 'assists40 asc',
  assists40Desc: 'assists40 desc',
  fppm40Asc: 'fppm40 asc',
  fppm40Desc: 'fppm40 desc',
  averageSeasonAsc: 'avgseason asc',
  averageSeasonDesc: 'avgseason desc',
  minutesSeasonAsc: 'minutesSeason asc',
  minutesSeasonDesc: 'minutesSeason desc',
  pointsSeasonAsc: 'pointsSeason asc',
  pointsSeasonDesc: 'pointsSeason desc',
  reboundsSeasonAsc: 'reboundsSeason asc',
  reboundsSeasonDesc: 'reboundsSeason desc',
  assistsSeasonAsc: 'assistsSeason asc',
  assistsSeasonDesc: 'assistsSeason desc',
  fppmSeasonAsc: 'fppmSeason asc',
  fppmSeasonDesc: 'fppmSeason desc',
  apg15Asc: 'apg15 asc',
  apg15Desc: 'apg15 desc',
  woba15Asc: 'woba15 asc',
  woba15Desc: 'woba15 desc',
  bavg15Asc: 'bavg15 asc',
  bavg15Desc: 'bavg15 desc',
  apg40Asc: 'apg40 asc',
  apg40Desc: 'apg40 desc',
  woba40Asc: 'woba40 asc',
  woba40Desc: 'woba40 desc',
  bavg40Asc: 'bavg40 asc',
  bavg40Desc: 'bavg40 desc',
  apgSeasonAsc: 'apgseason asc',
  apgSeasonDesc: 'apgseason desc',
  wobaSeasonAsc: 'wobaseason asc',
  wobaSeasonDesc: 'wobaseason desc',
  bavgSeasonAsc: 'bavgseason asc',
  bavgSeasonDesc: 'bavgseason desc',
} as const;
export type PlayerRankingsSortOrders = (typeof PlayerRankingsSortOrders)[keyof typeof PlayerRankingsSortOrders];

/**
 * Sort orders for ongoing offers. `endingAtDesc` starts with the offer that ends last, and is labeled "newly listed".
 */
export const OngoingOffersSortOrders = {
  createdAtDesc: 'createdAt,desc',
  createdAtAsc: 'createdAt,asc',
  endingAtDesc: 'endingAt,desc',
  endingAtAsc: 'endingAt,asc',
  priceDesc: 'price,desc',
  priceAsc: 'price,asc',
} as const;
export type OngoingOffersSortOrders = (typeof OngoingOffersSortOrders)[keyof typeof OngoingOffersSortOrders];
