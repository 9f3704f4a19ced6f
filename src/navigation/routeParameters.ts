import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SharedValue } from 'react-native-reanimated';
import type { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { PriceAlertTypes, TransactionTypes } from '@/constants/market';
import type { Rarities, UppercaseScarcities } from '@/constants/scarcities';
import type { Sports } from '@/constants/sports';
import type { PickScoreRecord } from '@/records/analysis';
import type { AnyLineupRecord, Cap240OddsRecord, DraftRecord, FootballDraftRecord } from '@/records/lineupBuilder';
import type { LineupPerformanceRecord } from '@/records/lineupHistory';
import type { PlayerRecord } from '@/records/players';
import type { ManagerIdentity } from '@/records/results';
import type { StandingsEntryRecord } from '@/records/teamPage';

type AnyDraftRecord = DraftRecord | FootballDraftRecord;

/** Screens for users who are signed out. */
type SignInParamList = {
  Login: undefined;
  LoginFailedModal: undefined;
  AccountExpiredModal: undefined;
  LoginModal: undefined;
  ForgotPasswordModal: undefined;
};

/** The only screen for users who haven't accepted the terms yet. */
type AccountCreationParamList = {
  AccountCreation: undefined;
};

/** Parameters of the routes that open above the tabs. */
export type MainParamList = {
  BottomTabNavigator: NavigatorScreenParams<TabParamList> | undefined;
  Settings: undefined;
  ThemePickerModal: undefined;
  DefaultGameNotifications: undefined;
  ErrorBottomSheet: { label?: string; noContact?: boolean; title?: string };
  DeleteAccountModal: undefined;
  UpdateAvailableModal: { appVersion?: string };
  EditEmailModal: { userEmail?: string; username?: string };
  /** `isLub`: whether the videos belong to the lineup builder's gameweek instead of the gameweek center's. */
  PreviewVideo: { isLub?: boolean; startingIndex?: number; videosId?: string[]; videosName?: string[] };
  LanguagePicker: undefined;

  LineupSummary: { editMode?: boolean };
  LongTermLeaderboards: undefined;
  PriceGraph: { routeId?: string; sport?: Sports };
  PlayerFinderFiltersModal: undefined;
  LiveAuctionsSettings: undefined;
  PickScoresFilters: undefined;
  VX5ScoreFilters: { id?: string };
  PlayerStatsMarketFilters: { id?: string };
  PlayerStatsPriceFilters: { id?: string };
  LiveOffersSettings: undefined;
  PriceAlertsFiltersModal: undefined;
  PriceAlertsSortOrdersModal: undefined;
  LiveBundleFilters: undefined;
  CollectionsFilters: undefined;
  PlayersInWatchlistFilters: { routeId?: string };
  SimilarPlayersFilters: { routeId?: string };
  PlayersRankingsFiltersModal: undefined;
  GalleryCardsFiltersModal: { id?: string };
  GamingRewardsFilters: { id?: string };
  GamingUtilityFilters: { id?: string };
  InjuriesFilters: { id?: string };
  GalleryTransactionsFilters: { id?: string };
  RoasterPriceFilters: { id?: string };
  PlayerLinksToWatchlistsModal: { playerId: string; playerName: string; sport?: Sports | '' };
  CollectionsSortOrder: undefined;
  CollectionCardsSortOrder: undefined;
  CollectionCardsPositionsFilter: undefined;
  ExportLineupsStatus: undefined;
  ImpactPlayersFilters: undefined;
  CardsRewardsFilters: undefined;
  BoxesRewardsFilters: undefined;
  MatchupsFilters: undefined;
  GamesFilters: undefined;
  PickScoresPreferences: undefined;
  LeaderboardsFiltersModal: undefined;
  LeaderboardsPreferencesModal: undefined;
  LongTermLeaderboardsFiltersModal: undefined;
  FootballDetailedLineupModal: { lineupId?: string; managerNickname?: string; managerSlug?: string };
  BasketballDetailedLineupModal: { lineupId?: string; managerNickname?: string; managerSlug?: string };
  BaseballDetailedLineupModal: { lineupId?: string; managerNickname?: string; managerSlug?: string };
  DetailedLongTermLeagueModal: { id?: string };
  LongTermLeagueMenuModal: { id?: string };
  SelectPresetModal: { forAuctions?: boolean };
  AddPlayersToWatchlistModal: { routeId?: string };
  CreateWatchlistModal: { playerId?: string; playerName?: string; sport?: Sports | '' };
  EditWatchlistModal: { watchlistId: string };
  PlayerOptionsModal: { playerId: string; playerName: string; sport?: Sports | ''; watchlistId: string };
  DeleteWatchlistModal: { watchlistId: string; watchlistName: string };
  ReactivateWatchlistModal: { watchlistId: string };
  DeleteAllPriceAlertsForPlayerModal: { playerId?: string; playerName?: string };
  WatchlistOptionsModal: { watchlistId: string };
  CreateDraftModal: undefined;
  EditDraftNameModal: { draft: AnyDraftRecord };
  DraftMenuModal: { draft: AnyDraftRecord; title: string };
  FiltersPresetOptions: { forAuctions?: boolean };
  CreatePresetModal: { forAuctions?: boolean };
  WatchListMenuModal: { id?: string; title?: string };
  NewWatchListModal: { isAddition?: boolean; isCreation?: boolean; watchListId?: string };
  NextGamesModal: { playerRouteId?: string; teamId?: string };
  CardsOwnedModal: { routeId?: string };
  EditWatchListModal: { isCreation?: boolean; watchListId?: string };
  ShareLineupMenuModal: {
    fromDetailedModal?: boolean;
    isHidden?: boolean;
    lineupId?: string;
    title?: string;
    tournamentId?: string;
  };
  PriceAlertOptionsModal: { alertConfigId?: string; playerId?: string };
  LineupStrengthDetailModal: { indicators?: Cap240OddsRecord; strength?: number };
  DeleteDraftModal: { draft: AnyDraftRecord };
  DeleteLineupModal: { lineup: AnyLineupRecord; navigateHome?: boolean };
  DeleteManagerWatchListModal: { id?: string };
  MoreStatsModal: {
    cardId?: string;
    competitionsEligibleIds?: string[];
    context?: string;
    divisionName?: string;
    divisionRarity?: Rarities;
    gameweekId?: string;
    isCapped?: boolean;
    isLineupBuilder?: boolean;
    pickScore?: PickScoreRecord;
  };
  LineupMenuModal: { lineup: AnyLineupRecord };
  LineupSummaryModal: undefined;
  LineupSuggestion: undefined;
  TakeBackDiscardedPlayers: undefined;
  DiscardPlayersHelp: undefined;
  PickedPlayerHelp: { lineupName?: string; playerName?: string };
  RevertSettingsAndLineup: undefined;
  TransactionOfferDetail: { offerId?: string; type?: TransactionTypes; userVexaloAddress?: string };
  TransactionAuctionDetail: { offerId?: string };
  TransactionRewardDetail: { date?: string; offerId?: string; player?: PlayerRecord };
  PriceAlertsTypePickerModal: undefined;
  AllPriceAlertsOptions: undefined;
  ConfirmDeleteAllPriceAlerts: undefined;
  UsualLineup: { teamId?: string };
  Card: { auctionId?: string; cardId?: string; instantBuyId?: string; offerId?: string };
  FootballPlayersStats: {
    cardPosition?: string;
    gameId?: string;
    managerNickname?: string;
    playerId?: string;
    playerStatsByGameId?: string;
  };
  CreateLineup: { draftId?: string; draftUniqueId?: string };
  CreateLineupFootball: undefined;
  CreateLineupTeamFootball: { selectedCompetitionId?: string };
  CreatePriceAlertModal: {
    alertConfigId?: string;
    editType?: PriceAlertTypes;
    isEditMode?: boolean;
    playerId?: string;
    playerName?: string;
  };
  DiscardedPlayers: undefined;
  GameNotifications: { gameId?: string; matchName?: string };
  GameweekCenterGameweek: undefined;
  CommunityWatchlistsSortOrder: undefined;
  GameweekCenterSport: undefined;
  ImpactPlayersTournament: undefined;
  GameweekRewardsTournament: { tab: GameweekCenterRewardsTabs };
  MatchupsLeagues: undefined;
  LeaderboardsTournament: undefined;
  LineupBuilderFiltersBasketball: undefined;
  LineupBuilderFiltersFootball: undefined;
  LineupBuilderGameweek: undefined;
  LineupBuilderLegend: undefined;
  LineupBuilderPreferences: undefined;
  LineupBuilderSport: undefined;
  LineupHistoryLegend: undefined;
  LineupHistoryTierDetails: { gameweekSelected?: number; lineupPerformance?: LineupPerformanceRecord };
  LineupsSortOrder: undefined;
  DraftsSelector: undefined;
  LongTermLeaguesLeagueSelector: undefined;
  LongTermLeaguesPeriodSelector: undefined;
  ManagersSortOrder: undefined;
  ManagersTournament: undefined;
  ManagersWatchlistSelector: undefined;
  PerformersFilters: undefined;
  PerformersPosition: undefined;
  PickScoreTournament: undefined;
  PickScorePosition: undefined;
  PlayerCollectionCardsModal: {
    collectionScore?: number;
    managerSlug?: string;
    playerId?: string;
    playerName?: string;
    scarcity?: UppercaseScarcities;
    season?: string;
    teamId?: string;
    teamName?: string;
  };
  PlayersRankingsLastGames: undefined;
  PlayersRankingsPosition: undefined;
  /** `type` is preselected when the user creates an alert. */
  PriceAlertsForPlayer: { playerId?: string; playerName?: string; type?: PriceAlertTypes };
  RewardOverview: { lineupId: string; managerSlug: string };
  SearchPlayerToCreatePriceAlert: undefined;
  Standings: { standings?: StandingsEntryRecord[]; teamId?: string };
  TeamGamesLeague: { teamId?: string };
  TeamGamesOpponent: { teamId?: string };
  SuggestionSettings: undefined;
};

/** Tabs in the order of the tab bar. */
export type TabParamList = {
  GameweekCenterNavigator: NavigatorScreenParams<TabPageParamList> | undefined;
  ScoutNavigator: NavigatorScreenParams<TabPageParamList> | undefined;
  LineupBuilderNavigator: NavigatorScreenParams<TabPageParamList> | undefined;
  MarketNavigator: NavigatorScreenParams<TabPageParamList> | undefined;
  GalleryNavigator: NavigatorScreenParams<TabPageParamList> | undefined;
};

/** Parameters of the pages that open inside a tab. Some pages are available in several tabs. */
export type TabPageParamList = {
  SelectedPlayer: { id: string };
  TeamPage: { teamId: string; sport?: Sports };
  Game: { gameId: string; sport?: Sports };
  BaseballPlayersStats: { playersIds: string[]; initialPlayerId: string; showAllGames?: boolean };
  BasketballPlayersStats: { playersIds: string[]; initialPlayerId: string; showAllGames?: boolean };

  GameweekCenter: undefined;
  Games: undefined;
  Lineups: undefined;
  GameweekAnalysis: undefined;
  GameweekData: undefined;
  ImpactPlayers: undefined;
  Matchups: undefined;
  GameweekCenterRewards: undefined;
  Leaderboards: undefined;
  ManagersWatchlists: undefined;
  /** `manager` is fetched if it is missing. The page ignores `sport`. */
  ManagerLineupsResults: { managerSlug: string; manager?: ManagerIdentity; sport?: Sports };

  ScoutPlayers: undefined;
  WatchlistPage: { watchlistId: string };

  LineupBuilder: undefined;
  LineupSelection: undefined;
  GameweekPreviews: undefined;

  MarketPage: undefined;
  BundleDetails: { bundleId: string };

  UserGallery: undefined;
  GamingStatistics: { id: string };
  GalleryManagement: { id: string };
  MyCollections: { id: string };
  CollectionPage: { collectionId: string };
  GalleryFinancial: { id: string };
};

/**
 * Props of the pages that features embed in each other's screens. A feature declares its pages in `routes.ts`, and
 * `useFeaturePage` returns them.
 */
export type FeaturePageProps = {
  // Games and lineups of basketball and baseball in the selected gameweek. Scrolling them moves the gameweek center's
  // header.
  AmericanGames: { gameweekCenterScrollY: SharedValue<number> };
  BasketballLineups: { gameweekCenterScrollY: SharedValue<number> };
  BaseballLineups: { gameweekCenterScrollY: SharedValue<number> };
  /** Leaderboard of a tournament. In the gameweek center, scrolling it moves the header. */
  GameweekLeaderboard: { gameweekCenterScrollY?: SharedValue<number> };
  /** Results of the managers on the selected watchlist. Scrolling them moves the gameweek center's header. */
  GameweekManagers: { gameweekCenterScrollY: SharedValue<number> };
  /** The user's price alerts. `modifyScrollY` receives the scroll position. */
  PriceAlerts: { modifyScrollY?: (offsetY: number) => void };
  /** The watchlists of the user and of the community. `modifyScrollY` receives the scroll position. */
  Watchlists: { modifyScrollY?: (offsetY: number) => void };
  /** A few of the user's watchlists. Renders nothing if the user has none. */
  WatchlistsGlimpse: object;
};

/** Parameters of the routes that only exist in development builds. */
type DevelopmentParamList = {
  Showroom: { folder?: string } | undefined;
  ShowroomSheet: { piece: string; sheet: string };
};

export type RootParamList = SignInParamList & AccountCreationParamList & MainParamList & DevelopmentParamList;
export type RouteParameters = RootParamList & TabParamList & TabPageParamList;

/** Props of a screen, for example `({ route }: ScreenProps<'Card'>)`. */
export type ScreenProps<Name extends keyof RouteParameters> = { route: { params: RouteParameters[Name] } };
