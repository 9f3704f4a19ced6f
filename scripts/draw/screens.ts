import { Sports } from '@/constants/sports';
import type { RouteParameters, TabParamList } from '@/navigation/routeParameters';
import { showroomPieces } from '@/showroom/showroomPieces';

/**
 * An element to press. `name` is its label in British English, or a pattern that matches the label in every language.
 * If there are several matches, `at` is the element's index, -1 for the last one.
 */
type Press = [role: string, name: string | RegExp, at?: number];
interface Target {
  route: keyof RouteParameters;
  params?: object;
  tab?: keyof TabParamList;
  presses?: Press[];
}

const inTab =
  (tab: keyof TabParamList) =>
  <Name extends keyof RouteParameters>(route: Name, params?: RouteParameters[Name], ...presses: Press[]): Target => ({
    tab,
    route,
    params,
    presses,
  });
const inCenter = inTab('GameweekCenterNavigator');
const inScout = inTab('ScoutNavigator');
const inBuilder = inTab('LineupBuilderNavigator');
const inMarket = inTab('MarketNavigator');
const inGalleryTab = inTab('GalleryNavigator');
/** Opens a screen by pressing its tile in the gallery. If opened directly, the screen would stay empty. */
const inGallery = (tileLabel: string, ...presses: Press[]) =>
  inGalleryTab('UserGallery', undefined, ['button', tileLabel], ...presses);

const PLAYER_PARAMS = { id: 'p00005' };
const TEAM_PARAMS = { teamId: 'arsenal-london' };
const SELECTION_PRESSES: Press[] = [
  ['button', /^(Add|Ajouter).*Champion Europe Limited$/i],
  ['button', /^Harbour Youth/],
];
const getSportPresses = (name: string): Press[] => [
  ['button', 'Sport'],
  ['radio', name],
];
const getSelectionPresses = (name: string): Press[] => [
  ...getSportPresses(name),
  ['button', 'Add a new lineup'],
  ['button', /Limited$/],
];

/**
 * Screens by the short names that `npm run draw` accepts. Routes in the gameweek center and outside of the tabs need
 * none. To draw a route that shows a draft or one of its lineups, pass `builder` before it, because that screen loads
 * them.
 */
export const SCREENS: Record<string, Target> = {
  center: inCenter('GameweekCenter', undefined),
  centerBasketball: inCenter('GameweekCenter', undefined, ...getSportPresses('Basketball')),
  centerBaseball: inCenter('GameweekCenter', undefined, ...getSportPresses('Baseball')),
  games: inCenter('Games'),
  results: inCenter('Lineups'),
  leaderboards: inCenter('Leaderboards'),
  pickScores: inCenter('GameweekAnalysis'),
  pickScoreDetails: inCenter('GameweekAnalysis', undefined, ['button', /James Yarvusk/]),
  gameweekData: inCenter('GameweekData'),
  impact: inCenter('ImpactPlayers'),
  matchups: inCenter('Matchups'),
  rewards: inCenter('GameweekCenterRewards'),
  managers: inCenter('ManagersWatchlists'),
  newManagers: inCenter('ManagersWatchlists', undefined, ['button', 'Create a watchlist']),
  football: inCenter('Game', { gameId: 'f05609082' }),
  footballPlayer: inCenter('Game', { gameId: 'f05609082' }, ['button', /Penthock/]),
  basketball: inCenter('Game', { gameId: 'k01209247', sport: Sports.VexaloBasketball }),
  baseball: inCenter('Game', { gameId: 'b02409066', sport: Sports.VexaloBaseball }),

  scout: inScout('ScoutPlayers'),
  rankings: inScout('ScoutPlayers', undefined, ['tab', 'Player rankings']),
  watchlists: inScout('ScoutPlayers', undefined, ['tab', 'Players watchlists']),
  watchlist: inScout('ScoutPlayers', undefined, ['tab', 'Players watchlists'], ['link', /Midweek rotation/]),
  communityWatchlist: inScout(
    'ScoutPlayers',
    undefined,
    ['tab', 'Players watchlists'],
    ['radio', 'Community'],
    ['link', /./],
  ),
  alerts: inScout('ScoutPlayers', undefined, ['tab', 'Price alerts']),

  builder: inBuilder('LineupBuilder'),
  builderBasketball: inBuilder('LineupBuilder', undefined, ...getSportPresses('Basketball')),
  selection: inBuilder('LineupBuilder', undefined, ...SELECTION_PRESSES),
  selectionForm: inBuilder('LineupBuilder', undefined, ...SELECTION_PRESSES, ['radio', 'Form']),
  selectionAdvanced: inBuilder('LineupBuilder', undefined, ...SELECTION_PRESSES, ['radio', 'Advanced']),
  selectionStats: inBuilder('LineupBuilder', undefined, ...SELECTION_PRESSES, ['button', 'Stats']),
  selectionBasketball: inBuilder('LineupBuilder', undefined, ...getSelectionPresses('Basketball')),
  selectionBaseball: inBuilder('LineupBuilder', undefined, ...getSelectionPresses('Baseball')),
  suggestion: inBuilder('LineupBuilder', undefined, ...SELECTION_PRESSES, ['button', 'Suggest']),
  summary: inBuilder('LineupBuilder', undefined, ['button', /^Global All Star Limited, 1/]),
  partialExport: inBuilder('LineupBuilder', undefined, ['button', /^Export(er)? \d/i]),
  previews: inBuilder('GameweekPreviews'),

  market: inMarket('MarketPage'),
  offers: inMarket('MarketPage', undefined, ['tab', 'Live offers']),
  bundles: inMarket('MarketPage', undefined, ['tab', 'Live bundles']),
  auctionFilters: inMarket('MarketPage', undefined, ['button', 'Filters']),
  offerFilters: inMarket('MarketPage', undefined, ['tab', 'Live offers'], ['button', 'Filters']),
  player: inMarket('SelectedPlayer', PLAYER_PARAMS),
  playerScores: inMarket('SelectedPlayer', PLAYER_PARAMS, ['tab', 'Scores']),
  playerPrice: inMarket('SelectedPlayer', PLAYER_PARAMS, ['tab', 'Price']),
  /** Named like its route, which stays empty if opened directly. Use `--size 640x360` to draw it in landscape. */
  PriceGraph: inMarket('SelectedPlayer', PLAYER_PARAMS, ['tab', 'Price'], ['button', 'price graph']),
  playerMarket: inMarket('SelectedPlayer', PLAYER_PARAMS, ['tab', 'Live market']),
  team: inMarket('TeamPage', TEAM_PARAMS),

  gallery: inGalleryTab('UserGallery'),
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
  priceAlert: { route: 'CreatePriceAlertModal', params: { playerId: PLAYER_PARAMS.id, playerName: 'Riku Fujokabe' } },
  usualLineup: { route: 'UsualLineup', params: TEAM_PARAMS },
  editEmail: { route: 'EditEmailModal', params: { userEmail: 'marie@quillbit.example', username: 'Marie Orvelin' } },
};

/**
 * Returns the route to open for a screen, and the elements to press there. `name` is a short name, a showroom
 * component, or a route.
 */
export const findTarget = (name: string) => {
  const showroomPiece = showroomPieces.find((item) => item.name === name);
  const {
    tab,
    route,
    params,
    presses = [],
  }: Target = SCREENS[name] ??
  (showroomPiece ? { route: 'Showroom', params: { folder: name } } : { route: name as keyof RouteParameters });
  const to = tab
    ? (['BottomTabNavigator', { screen: tab, params: { screen: route, params } }] as const)
    : ([route, params] as const);
  return { to, presses, isAboveTabs: !tab, isShowroom: route === 'Showroom' };
};
