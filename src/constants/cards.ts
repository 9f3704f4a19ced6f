/** Whether a price or filter covers all cards, only those of past seasons or only those of the current season. */
export const CardSeasonTypes = {
  All: 'ALL',
  Classic: 'CLASSIC',
  InSeason: 'IN_SEASON',
} as const;
export type CardSeasonTypes = (typeof CardSeasonTypes)[keyof typeof CardSeasonTypes];

/** Card editions in Vexalo's own, inconsistent spelling. */
export const CardEditions = {
  NationalSeries: 'national_series',
  Classic: 'classic',
  EplLaunchEdition: 'epl_launch_edition',
  Rookie: 'rookie',
  AwayKit: 'away_kit',
  Legend: 'legend',
  PlayerOfTheYear: 'player_of_the_year',
  EplLaunchRookieEdition: 'epl_launch_rookie_edition',
  Postseason: 'Postseason™',
  Vexalories: 'vexalories',
  Celebration: 'celebration',
  GW200Edition: 'GW200_edition',
  ChampionEdition: 'Champion Edition',
  StandForPeace: 'stand-for-peace',
  GoldenBoy: 'golden_boy',
  NormalTicketEdition: 'Normal_Ticket_Edition',
  TicketEdition: 'ticket_edition',
  PlayerEdition: 'player_edition',
  SpecialWeekly: 'special_weekly',
  LiquidDream: 'liquid_dream',
  SunriseEdition: 'Sunrise Edition',
  PlayerOfTheMonth: 'player_of_the_month',
  Psg50thAnniversary: 'psg_50th_anniversary',
  EarlyAmbassador: 'early_ambassador',
  WestHamFaCup: 'west_ham_fa_cup',
  Holo: 'holo',
  Shiny: 'shiny',
} as const;
export type CardEditions = (typeof CardEditions)[keyof typeof CardEditions];

export const CardSpecialAttributes = {
  JerseyMint: 'jersey_mint',
  Serial1: 'serial_1',
  Special: 'special',
} as const;
export type CardSpecialAttributes = (typeof CardSpecialAttributes)[keyof typeof CardSpecialAttributes];

/** The kinds of price tags that owners can put on a card. */
export const CardTagTypes = {
  Dynamic: 'DYN',
  Fixed: 'FIXED',
  NotForSale: 'NOT_SALE',
} as const;
export type CardTagTypes = (typeof CardTagTypes)[keyof typeof CardTagTypes];

/** How the current owner got a card. `Vexalo` means that Vexalo itself issued it. */
export const CardStatuses = {
  Bundle: 'Bundle',
  InstantBuy: 'Instant buy',
  Reward: 'Reward',
  Sold: 'Sold',
  Vexalo: 'Vexalo',
  Trade: 'Trade',
} as const;
export type CardStatuses = (typeof CardStatuses)[keyof typeof CardStatuses];

/** The kinds of events in a card's history. */
export const LowercaseCardStatuses = {
  Auction: 'auction',
  Bundle: 'bundle',
  BundledAuction: 'bundled_auction',
  DirectOffer: 'direct_offer',
  InstantBuy: 'instant_buy',
  Mint: 'mint',
  OnAuction: 'on_auction',
  OnBundleAuction: 'on_bundle_auction',
  Offer: 'offer',
  Pack: 'pack',
  Referral: 'referral',
  Reward: 'reward',
  SingleBuyOffer: 'single_buy_offer',
  SingleSaleOffer: 'single_sale_offer',
  Sold: 'sold',
  Vexalo: 'vexalo',
  Trade: 'trade',
  Transfer: 'transfer',
} as const;
export type LowercaseCardStatuses = (typeof LowercaseCardStatuses)[keyof typeof LowercaseCardStatuses];

export const CardExchangeTypes = {
  Auction: 'Auction',
  PrivateOffer: 'privateOffer',
  PublicOffer: 'publicOffer',
} as const;
export type CardExchangeTypes = (typeof CardExchangeTypes)[keyof typeof CardExchangeTypes];
