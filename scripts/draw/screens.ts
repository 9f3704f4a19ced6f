import { Sports } from '@/constants/sports';
import type { AppRoutes, TabRoutes } from '@/navigation/routeParameters';
import { shownPieces } from '@/showroom/shownPieces';

/** What is pressed: its role, its name as the British English texts have it, and which of several; -1 is the last one. */
type Press = [role: string, name: string | RegExp, at?: number];
interface Place {
  route: keyof AppRoutes;
  params?: object;
  tab?: keyof TabRoutes;
  presses?: Press[];
}

const inTab =
  (tab: keyof TabRoutes) =>
  <Name extends keyof AppRoutes>(route: Name, params?: AppRoutes[Name], ...presses: Press[]): Place => ({
    tab,
    route,
    params,
    presses,
  });
const center = inTab('GameweekCenterNavigator');
const scout = inTab('ScoutNavigator');
const builder = inTab('LineupBuilderNavigator');
const market = inTab('MarketNavigator');
const gallery = inTab('GalleryNavigator');
/** What the gallery's first screen leads to: without that below them, its pages stay empty. */
const inGallery = (tile: string, ...presses: Press[]) =>
  gallery('UserGallery', undefined, ['button', tile], ...presses);

const PLAYER = { id: 'p00005' };
const TEAM = { teamId: 'arsenal-london' };
const selection: Press[] = [
  ['button', /^(Add|Ajouter).*Champion Europe Limited$/i],
  ['button', /^Harbour Youth/],
];
const sport = (name: string): Press[] => [
  ['button', 'Sport'],
  ['radio', name],
];
const selectionOf = (name: string): Press[] => [...sport(name), ['button', 'Add a new lineup'], ['button', /Limited$/]];

/**
 * What `npm run draw` knows by a short name. It takes the name of any other route as well; `builder` before it loads the
 * drafts and lineups that some are about.
 */
export const SCREENS: Record<string, Place> = {
  center: center('GameweekCenter', undefined),
  centerBasketball: center('GameweekCenter', undefined, ...sport('Basketball')),
  centerBaseball: center('GameweekCenter', undefined, ...sport('Baseball')),
  games: center('Games'),
  results: center('Lineups'),
  leaderboards: center('Leaderboards'),
  pickScores: center('GameweekAnalysis'),
  pickScoreDetails: center('GameweekAnalysis', undefined, ['button', /James Yarvusk/]),
  gameweekData: center('GameweekData'),
  impact: center('ImpactPlayers'),
  matchups: center('Matchups'),
  rewards: center('GameweekCenterRewards'),
  managers: center('ManagersWatchlists'),
  newManagers: center('ManagersWatchlists', undefined, ['button', 'Create a watchlist']),
  football: center('Game', { gameId: 'f05609082' }),
  footballPlayer: center('Game', { gameId: 'f05609082' }, ['button', /Penthock/]),
  basketball: center('Game', { gameId: 'k01209247', sport: Sports.VexaloBasketball }),
  baseball: center('Game', { gameId: 'b02409066', sport: Sports.VexaloBaseball }),

  scout: scout('ScoutPlayers'),
  rankings: scout('ScoutPlayers', undefined, ['tab', 'Player rankings']),
  watchlists: scout('ScoutPlayers', undefined, ['tab', 'Players watchlists']),
  watchlist: scout('ScoutPlayers', undefined, ['tab', 'Players watchlists'], ['link', /Midweek rotation/]),
  communityWatchlist: scout(
    'ScoutPlayers',
    undefined,
    ['tab', 'Players watchlists'],
    ['radio', 'Community'],
    ['link', /./],
  ),
  alerts: scout('ScoutPlayers', undefined, ['tab', 'Price alerts']),

  builder: builder('LineupBuilder'),
  builderBasketball: builder('LineupBuilder', undefined, ...sport('Basketball')),
  selection: builder('LineupBuilder', undefined, ...selection),
  selectionForm: builder('LineupBuilder', undefined, ...selection, ['radio', 'Form']),
  selectionAdvanced: builder('LineupBuilder', undefined, ...selection, ['radio', 'Advanced']),
  selectionStats: builder('LineupBuilder', undefined, ...selection, ['button', 'Stats']),
  selectionBasketball: builder('LineupBuilder', undefined, ...selectionOf('Basketball')),
  selectionBaseball: builder('LineupBuilder', undefined, ...selectionOf('Baseball')),
  suggestion: builder('LineupBuilder', undefined, ...selection, ['button', 'Suggest']),
  summary: builder('LineupBuilder', undefined, ['button', /^Global All Star Limited, 1/]),
  partialExport: builder('LineupBuilder', undefined, ['button', /^Export(er)? \d/i]),
  previews: builder('GameweekPreviews'),

  market: market('MarketPage'),
  offers: market('MarketPage', undefined, ['tab', 'Live offers']),
  bundles: market('MarketPage', undefined, ['tab', 'Live bundles']),
  player: market('SelectedPlayer', PLAYER),
  playerScores: market('SelectedPlayer', PLAYER, ['tab', 'Scores']),
  playerPrice: market('SelectedPlayer', PLAYER, ['tab', 'Price']),
  /** For a phone that lies: `--size 640x360`. */
  priceGraph: market('SelectedPlayer', PLAYER, ['tab', 'Price'], ['button', 'price graph']),
  playerMarket: market('SelectedPlayer', PLAYER, ['tab', 'Live market']),
  team: market('TeamPage', TEAM),

  gallery: gallery('UserGallery'),
  management: inGallery('Gallery management'),
  rosterPrice: inGallery('Gallery management', ['tab', 'Roster price']),
  onSale: inGallery('Gallery management', ['tab', 'On sale']),
  injuries: inGallery('Gallery management', ['tab', 'Injuries']),
  collections: inGallery('My collections'),
  collection: inGallery('My collections', ['button', /^CHE/i]),
  collectionCards: inGallery('My collections', ['button', /^CHE/i], ['tab', 'All cards']),
  gamingStatistics: inGallery('Gaming statistics'),
  cardsUtility: inGallery('Gaming statistics', ['tab', 'Cards utility']),
  finances: inGallery('Accounting'),
  transactions: inGallery('Accounting', ['tab', 'Transactions']),

  card: { route: 'Card', params: { cardId: '0x0008d1810020' } },
  priceAlert: { route: 'CreatePriceAlertModal', params: { playerId: PLAYER.id, playerName: 'Riku Fujokabe' } },
  usualLineup: { route: 'UsualLineup', params: TEAM },
  editEmail: { route: 'EditEmailModal', params: { userEmail: 'marie@quillbit.example', username: 'Marie Orvelin' } },
};

/** How to get there from anywhere. What is neither a screen nor a route is a piece of the showroom. */
export const placeOf = (name: string) => {
  const piece = shownPieces.find((one) => one.name === name);
  const {
    tab,
    route,
    params,
    presses = [],
  }: Place = SCREENS[name] ??
  (piece ? { route: 'Showroom', params: { folder: name } } : { route: name as keyof AppRoutes });
  const to = tab
    ? (['BottomTabNavigator', { screen: tab, params: { screen: route, params } }] as const)
    : ([route, params] as const);
  return { to, presses, isAbove: !tab, isPiece: route === 'Showroom' };
};
