import { isSameDay } from 'date-fns/isSameDay';
import {
  FINISHED_GAME_STATUSES,
  GAME_LIVE_STATUSES,
  GameweekTimeline,
  LandingPageTiles as Tile,
} from '@/constants/games';
import type { FeaturedGameRecord } from '@/records/games';
import type { GameweeksResponse, LandingPageResponse, LandingPageGamesRecord } from '@/records/gameweeks';
import { managerOf } from '../core/accounts';
import { sum } from '../core/numbers';
import { serve, type RequestContext, type HandlerContext } from '../core/route';
import { hasGameNotifications, pinnedGames } from '../saved/marks';
import { toDivisionRecord } from '../views/division';
import { toGameLite } from '../views/game';
import { toGameweekRecord } from '../views/gameweek';
import { getPictureUrl } from '../views/pictureUrl';
import { toCurrencyValues } from '../views/price';
import { DIVISIONS } from '../world/divisions';
import { gamesOf, stateOf } from '../world/games';
import { getCurrentGameweek, findGameweek, getListedGameweeks, parseSport, type Gameweek } from '../world/gameweeks';
import { entriesOf, entriesOfManager } from '../world/leaderboards';
import type { Manager } from '../world/managers';
import { isLinedUp, getOwnedPlayersAndLineupsByGame, type OwnedPlayer } from '../world/ownedPlayers';
import { findPreview, previewsOf } from '../world/previews';
import { sumRewards } from '../world/rewards';
import type { Game } from '../world/types';

/** A tile that the app doesn't know. The app must ignore it and still show the others. */
const UNKNOWN_TILE = 'FAN_ZONE';
const TILES_BY_TIMELINE: Record<GameweekTimeline, string[]> = {
  [GameweekTimeline.Past]: [Tile.TileRewards, Tile.TileGames, Tile.TileLeaderboard, Tile.TileSentRewardsStats],
  [GameweekTimeline.Previous]: [
    Tile.TileRewards,
    Tile.TileGames,
    Tile.TileImpactPlayers,
    Tile.TileManagerWatchlists,
    Tile.TileLeaderboard,
    Tile.TileSentRewardsStats,
  ],
  [GameweekTimeline.Live]: [
    Tile.TileRewards,
    Tile.TileGames,
    Tile.TileImpactPlayers,
    UNKNOWN_TILE,
    Tile.TileManagerWatchlists,
    Tile.TileLeaderboard,
    Tile.TilePreviews,
    Tile.TileGameweekData,
  ],
  [GameweekTimeline.Next]: [
    Tile.TilePreviews,
    Tile.TileGames,
    Tile.TilePickScores,
    Tile.TileMatchUps,
    Tile.TileGameweekData,
  ],
  [GameweekTimeline.Incoming]: [Tile.TileGames, Tile.TileGameweekData],
};

const getGameweekTimeline = ({ sport, number }: Gameweek, now: number) => {
  const gameweeksAhead = number - getCurrentGameweek(sport, now).number;
  if (gameweeksAhead < -1) return GameweekTimeline.Past;
  if (gameweeksAhead > 1) return GameweekTimeline.Incoming;
  return [GameweekTimeline.Previous, GameweekTimeline.Live, GameweekTimeline.Next][
    gameweeksAhead + 1
  ] as GameweekTimeline;
};

const toFeaturedGame = (game: Game, ownedPlayers: OwnedPlayer[], context: HandlerContext): FeaturedGameRecord => ({
  ...toGameLite(game, context.now),
  pinned: pinnedGames(context).has(game.id),
  notified: hasGameNotifications(context, game.id),
  playersLinedUpIds: ownedPlayers.filter(isLinedUp).map(({ player }) => player.id),
  playersGalleryIds: ownedPlayers.filter((item) => !isLinedUp(item)).map(({ player }) => player.id),
});

const toLandingPageGames = (
  gameweek: Gameweek,
  manager: Manager | undefined,
  context: HandlerContext,
): LandingPageGamesRecord => {
  const { now, query } = context;
  const games = gamesOf(gameweek.sport, gameweek.number, now);
  // The app doesn't send the user's time zone, so the server's time zone decides which games are today's.
  const todaysGames = games.filter(({ kickOff }) => isSameDay(kickOff, now));
  const ownedPlayers = manager && getOwnedPlayersAndLineupsByGame(manager, gameweek, now);
  const count = (list: Game[], statuses: readonly string[]) =>
    list.filter((game) => statuses.includes(stateOf(game, now).status)).length;
  return {
    featuredGames: games
      .slice(0, query.number('gamesSize'))
      .map((game) => toFeaturedGame(game, ownedPlayers?.get(game) ?? [], context)),
    dailyTotalGames: todaysGames.length,
    dailyTotalLiveGames: count(games, GAME_LIVE_STATUSES), // includes games that began before midnight
    gameweekCompletion: Math.round((100 * count(games, FINISHED_GAME_STATUSES)) / Math.max(games.length, 1)),
  };
};

const toCountEntries = <Key extends string>(counts: Partial<Record<Key, number>>) =>
  Object.entries(counts) as [Key, number][];

const getWatchedPreviewIds = ({ saved }: RequestContext) => saved('watchedPreviews', () => new Set<string>());

export default [
  serve('GET', 'GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '', ({ query, now }): GameweeksResponse => ({
    gameweeks: getListedGameweeks(parseSport(query.text('sport')), now).map(toGameweekRecord),
  })),
  serve('GET', 'GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', ':gameweek', ({ params, query, now }) => {
    query.ignore('withPickScoreRights', 'withRegisteredLineupsOnly');
    const gameweek = findGameweek(params.gameweek, parseSport(query.text('sport')));
    return DIVISIONS.filter(({ sport }) => sport === gameweek.sport).map((item) =>
      toDivisionRecord(item, gameweek, now),
    );
  }),

  serve('GET', 'GET_LANDING_PAGE', ':gameweek/landing', (context): LandingPageResponse => {
    const { params, now, account } = context;
    const gameweek = findGameweek(params.gameweek);
    const manager = managerOf(account);
    const rewards = sumRewards(manager ? entriesOfManager(manager, gameweek, now) : []);
    const sentRewards = sumRewards(entriesOf(gameweek, now));
    const timeline = getGameweekTimeline(gameweek, now);
    return {
      timeline,
      tiles: TILES_BY_TIMELINE[timeline],
      games: toLandingPageGames(gameweek, manager, context),
      previews: previewsOf(gameweek.number).map(({ id, creator, film }) => ({
        id,
        creatorName: creator,
        avatarUrl: getPictureUrl('creators', creator),
        youtubeId: film,
        viewed: getWatchedPreviewIds(context).has(id),
      })),
      rewards: {
        level: rewards.level,
        gamingYield: toCurrencyValues(rewards.eth),
        coins: rewards.coins,
        boxes: toCountEntries(rewards.boxes).map(([quality, count]) => ({ quality, count })),
        cards: toCountEntries(rewards.cards).map(([scarcity, count]) => ({ scarcity, count })),
      },
      sentRewardsStats: {
        totalCards: sum(Object.values(sentRewards.cards)),
        totalBoxes: sum(Object.values(sentRewards.boxes)),
      },
    };
  }),
  serve('POST', 'SET_PREVIEW_VIEWED', '', (context) => {
    getWatchedPreviewIds(context).add(findPreview(context.params.previewId).id);
  }),
];
