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
import type { ManagerDetails } from '@/records/results';
import type { StandingsEntryRecord } from '@/records/teamPage';

type AnyDraft = DraftRecord | FootballDraftRecord;

/** What is shown while nobody is signed in. */
type SignInRoutes = {
  Login: undefined;
  LoginFailedModal: undefined;
  AccountExpiredModal: undefined;
  LoginModal: undefined;
  ForgotPasswordModal: undefined;
};

/** The one screen of a manager who has not accepted the terms yet. */
type AccountCreationRoutes = {
  AccountCreation: undefined;
};

/** Everything that opens above the tabs, from anywhere, with the parameters that its openers pass. */
export type MainRoutes = {
  BottomTabNavigator: NavigatorScreenParams<TabRoutes> | undefined;
  Settings: undefined;
  ThemePickerModal: undefined;
  DefaultGameNotifications: undefined;
  ErrorBottomSheet: { label?: string; noContact?: boolean; title?: string };
  DeleteAccountModal: undefined;
  UpdateAvailableModal: { appVersion?: string };
  EditEmailModal: { userEmail?: string; username?: string };
  /** `isLub`: about the gameweek of the lineup builder, not that of the gameweek center. */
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
  EditDraftNameModal: { draft: AnyDraft };
  DraftMenuModal: { draft: AnyDraft; title: string };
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
  DeleteDraftModal: { draft: AnyDraft };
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
  /** `type`: with which a new alert begins. */
  PriceAlertsForPlayer: { playerId?: string; playerName?: string; type?: PriceAlertTypes };
  RewardOverview: { lineupId: string; managerSlug: string };
  SearchPlayerToCreatePriceAlert: undefined;
  Standings: { standings?: StandingsEntryRecord[]; teamId?: string };
  TeamGamesLeague: { teamId?: string };
  TeamGamesOpponent: { teamId?: string };
  SuggestionSettings: undefined;
};

/** The tabs, in their order in the bar. */
export type TabRoutes = {
  GameweekCenterNavigator: NavigatorScreenParams<TabPages> | undefined;
  ScoutNavigator: NavigatorScreenParams<TabPages> | undefined;
  LineupBuilderNavigator: NavigatorScreenParams<TabPages> | undefined;
  MarketNavigator: NavigatorScreenParams<TabPages> | undefined;
  GalleryNavigator: NavigatorScreenParams<TabPages> | undefined;
};

/** Pages that open inside a tab, above its first page; some of them in several tabs. */
export type TabPages = {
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
  /** Without `manager`, his name is asked for. */
  ManagerLineupsResults: { managerSlug: string; manager?: ManagerDetails; sport?: Sports };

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
 * Pages that a screen of another feature shows inside itself, with their props. `usePage` gives them; the feature that
 * has one names it in its `routes.ts`.
 */
export type InnerPages = {
  // Of basketball and baseball in the selected gameweek. The header follows how far their lists are scrolled.
  AmericanGames: { gameweekCenterScrollY: SharedValue<number> };
  BasketballLineups: { gameweekCenterScrollY: SharedValue<number> };
  BaseballLineups: { gameweekCenterScrollY: SharedValue<number> };
  /** The ranking of a tournament. In the gameweek center a header lies over it and follows it. */
  GameweekLeaderboard: { gameweekCenterScrollY?: SharedValue<number> };
  /** How the managers of a watchlist do, under that header. */
  GameweekManagers: { gameweekCenterScrollY: SharedValue<number> };
  /** All price alerts of the manager. */
  PriceAlerts: { modifyScrollY?: (offsetY: number) => void };
  /** `modifyScrollY` hears how far the page is scrolled. */
  Watchlists: { modifyScrollY?: (offsetY: number) => void };
  /** A few of the manager's watchlists, or nothing. */
  WatchlistsGlimpse: object;
};

/** In development builds alone. */
type DevelopmentRoutes = { Showroom: { folder?: string } | undefined; ShowroomSheet: { piece: string; sheet: string } };

export type RootRoutes = SignInRoutes & AccountCreationRoutes & MainRoutes & DevelopmentRoutes;
export type AppRoutes = RootRoutes & TabRoutes & TabPages;

/** What a screen is given: `({ route }: ScreenProps<'Card'>)`. */
export type ScreenProps<Name extends keyof AppRoutes> = { route: { params: AppRoutes[Name] } };
