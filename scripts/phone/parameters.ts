import { GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { RootState } from '@/store/store';

const MANAGER_SLUG = 'marie-orvelin';
const galleryParams = { id: 'user' };
const playerParams = { playerId: 'p00005', playerName: 'Riku Fujokabe' };
const teamParams = { teamId: 'arsenal-london' };
const gameParams = { gameId: 'f05609082' };
const watchlistParams = { watchlistId: 'w0001', watchlistName: 'Midweek rotation' };
/** Id of the league that `chooseLeague` selects in the store. */
export const LEAGUE_ID = 'month-2026-12-limited';

/**
 * Returns parameters for the routes that need them. The parameters for drafts and lineups are only available after the
 * app has loaded drafts and lineups.
 */
export const getRouteParameters = (state: RootState): Partial<RouteParameters> => {
  const [draft] = Object.values(state.footballDrafts.entities);
  const [lineup] = Object.values(state.lineups.entities);
  const [playedLineupId = ''] = state.footballLineups.ids;
  const [leagueId] = state.longTermLeagues.ids;
  const playerStats = { playersIds: [playerParams.playerId], initialPlayerId: playerParams.playerId };
  return {
    BaseballPlayersStats: playerStats,
    BasketballPlayersStats: playerStats,
    BundleDetails: { bundleId: '4000004991914' },
    Card: { cardId: '0x0008d1810020' },
    CardsOwnedModal: { routeId: playerParams.playerId },
    CollectionPage: { collectionId: 'chelsea-londonLIMITED2026' },
    CreatePriceAlertModal: playerParams,
    CreateWatchlistModal: playerParams,
    DeleteAllPriceAlertsForPlayerModal: playerParams,
    DeleteWatchlistModal: watchlistParams,
    DetailedLongTermLeagueModal: { id: leagueId },
    EditWatchlistModal: watchlistParams,
    FootballDetailedLineupModal: { lineupId: playedLineupId, managerSlug: MANAGER_SLUG },
    FootballPlayersStats: { ...gameParams, playerId: playerParams.playerId },
    Game: gameParams,
    GameNotifications: { ...gameParams, matchName: 'ARS - EVE' },
    GameweekRewardsTournament: { tab: GameweekCenterRewardsTabs.CARDS },
    GalleryFinancial: galleryParams,
    GalleryManagement: galleryParams,
    GamingStatistics: galleryParams,
    LongTermLeagueMenuModal: { id: leagueId },
    ManagerLineupsResults: { managerSlug: MANAGER_SLUG },
    MyCollections: galleryParams,
    NextGamesModal: teamParams,
    PlayerLinksToWatchlistsModal: playerParams,
    PlayerOptionsModal: { ...playerParams, ...watchlistParams },
    PriceAlertOptionsModal: { alertConfigId: 'a0001', playerId: playerParams.playerId },
    PriceAlertsForPlayer: playerParams,
    PriceGraph: { routeId: playerParams.playerId },
    ReactivateWatchlistModal: watchlistParams,
    RewardOverview: { lineupId: playedLineupId, managerSlug: MANAGER_SLUG },
    SelectedPlayer: { id: playerParams.playerId },
    Standings: teamParams,
    TeamGamesLeague: teamParams,
    TeamGamesOpponent: teamParams,
    TeamPage: teamParams,
    UsualLineup: teamParams,
    WatchlistOptionsModal: watchlistParams,
    WatchlistPage: watchlistParams,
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

/** Routes that show nothing when opened directly, because another page selects or loads their content. */
export const ROUTES_WITHOUT_OWN_CONTENT = [
  'BaseballPlayersStats',
  'BasketballPlayersStats',
  'LineupBuilderPreferences',
  'LineupHistoryTierDetails',
  'LineupSummaryModal',
  'MoreStatsModal',
];
