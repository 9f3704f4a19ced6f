import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { AppRoutes } from '@/navigation/routeParameters';
import type { RootState } from '@/store/store';

const MANAGER = 'marie-orvelin';
const gallery = { id: 'user' };
const player = { playerId: 'p00005', playerName: 'Riku Fujokabe' };
const team = { teamId: 'arsenal-london' };
const game = { gameId: 'f05609082' };
const watchlist = { watchlistId: 'w0001', watchlistName: 'Midweek rotation' };
/** The store holds which one was chosen. */
export const LEAGUE = 'month-2026-12-limited';

/** What the routes are opened with that need something. Drafts and lineups are those that the app has loaded. */
export const parametersFor = (state: RootState): Partial<AppRoutes> => {
  const [draft] = Object.values(state.footballDrafts.entities);
  const [lineup] = Object.values(state.lineups.entities);
  const [result = ''] = state.footballLineups.ids;
  const [league] = state.longTermLeagues.ids;
  const americans = { playersIds: [player.playerId], initialPlayerId: player.playerId };
  return {
    BaseballPlayersStats: americans,
    BasketballPlayersStats: americans,
    BundleDetails: { bundleId: '4000004991914' },
    Card: { cardId: '0x0008d1810020' },
    CardsOwnedModal: { routeId: player.playerId },
    CollectionPage: { collectionId: 'chelsea-londonLIMITED2026' },
    CreatePriceAlertModal: player,
    CreateWatchlistModal: player,
    DeleteAllPriceAlertsForPlayerModal: player,
    DeleteWatchlistModal: watchlist,
    DetailedLongTermLeagueModal: { id: league },
    EditWatchlistModal: watchlist,
    FootballDetailedLineupModal: { lineupId: result, managerSlug: MANAGER },
    FootballPlayersStats: { ...game, playerId: player.playerId },
    Game: game,
    GameNotifications: { ...game, matchName: 'ARS - EVE' },
    GameweekRewardsTournament: { tab: GameweekCenterRewardsTabs.CARDS },
    GalleryFinancial: gallery,
    GalleryManagement: gallery,
    GamingStatistics: gallery,
    LongTermLeagueMenuModal: { id: league },
    ManagerLineupsResults: { managerSlug: MANAGER },
    MyCollections: gallery,
    NextGamesModal: team,
    PlayerLinksToWatchlistsModal: player,
    PlayerOptionsModal: { ...player, ...watchlist },
    PriceAlertOptionsModal: { alertConfigId: 'a0001', playerId: player.playerId },
    PriceAlertsForPlayer: player,
    PriceGraph: { routeId: player.playerId },
    ReactivateWatchlistModal: watchlist,
    RewardOverview: { lineupId: result, managerSlug: MANAGER },
    SelectedPlayer: { id: player.playerId },
    Standings: team,
    TeamGamesLeague: team,
    TeamGamesOpponent: team,
    TeamPage: team,
    UsualLineup: team,
    WatchlistOptionsModal: watchlist,
    WatchlistPage: watchlist,
    ...(draft && {
      CreateLineup: { draftId: draft.draft_id, draftUniqueId: draft.id },
      CreateLineupTeamFootball: { selectedCompetitionId: draft.availableCompetitions?.[0]?.id },
      DeleteDraftModal: { draft },
      DraftMenuModal: { draft, title: 'Draft' },
      EditDraftNameModal: { draft },
    }),
    ...(lineup && { DeleteLineupModal: { lineup }, LineupMenuModal: { lineup } }),
  };
};

/** They show something only for what was chosen on the page that leads to them. */
export const AFTER_A_CHOICE = [
  'BaseballPlayersStats',
  'BasketballPlayersStats',
  'LineupBuilderPreferences',
  'LineupHistoryTierDetails',
  'LineupSummaryModal',
  'MoreStatsModal',
];
