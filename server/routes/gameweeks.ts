import { isSameDay } from 'date-fns/isSameDay';
import {
  FINISHED_GAME_STATUSES,
  GAME_LIVE_STATUSES,
  GameweekTimeline,
  LandingPageTiles as Tile,
} from '@/constants/games';
import type { FeaturedGameRecord } from '@/records/games';
import type { GameweeksAnswer, LandingPageAnswer, LandingPageGamesRecord } from '@/records/gameweeks';
import { managerOf } from '../core/accounts';
import { sum } from '../core/numbers';
import { serve, type Asker, type Call } from '../core/route';
import { isNotified, pinnedGames } from '../saved/marks';
import { divisionRecord } from '../views/division';
import { gameLite } from '../views/game';
import { gameweekRecord } from '../views/gameweek';
import { picture } from '../views/picture';
import { amounts } from '../views/price';
import { DIVISIONS } from '../world/divisions';
import { gamesOf, stateOf } from '../world/games';
import { currentGameweek, findGameweek, listedGameweeks, sportOf, type Gameweek } from '../world/gameweeks';
import { entriesOf, entriesOfManager } from '../world/leaderboards';
import type { Manager } from '../world/managers';
import { isLinedUp, ownPlayersByGame, type OwnPlayer } from '../world/ownPlayers';
import { findPreview, previewsOf } from '../world/previews';
import { rewardsOf } from '../world/rewards';
import type { Game } from '../world/types';

/** A kind that the app does not know: it shows the other tiles. */
const UNKNOWN_TILE = 'FAN_ZONE';
const TILES: Record<GameweekTimeline, string[]> = {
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

const timelineOf = ({ sport, number }: Gameweek, now: number) => {
  const ahead = number - currentGameweek(sport, now).number;
  if (ahead < -1) return GameweekTimeline.Past;
  if (ahead > 1) return GameweekTimeline.Incoming;
  return [GameweekTimeline.Previous, GameweekTimeline.Live, GameweekTimeline.Next][ahead + 1] as GameweekTimeline;
};

const featuredGame = (game: Game, own: OwnPlayer[], call: Call): FeaturedGameRecord => ({
  ...gameLite(game, call.now),
  pinned: pinnedGames(call).has(game.id),
  notified: isNotified(call, game.id),
  playersLinedUpIds: own.filter(isLinedUp).map(({ player }) => player.id),
  playersGalleryIds: own.filter((one) => !isLinedUp(one)).map(({ player }) => player.id),
});

const landingGames = (gameweek: Gameweek, manager: Manager | undefined, call: Call): LandingPageGamesRecord => {
  const { now, query } = call;
  const games = gamesOf(gameweek.sport, gameweek.number, now);
  // The app doesn't say where the manager is: his day is that of the machine that serves him.
  const daily = games.filter(({ kickOff }) => isSameDay(kickOff, now));
  const own = manager && ownPlayersByGame(manager, gameweek, now);
  const count = (list: Game[], statuses: readonly string[]) =>
    list.filter((game) => statuses.includes(stateOf(game, now).status)).length;
  return {
    featuredGames: games
      .slice(0, query.number('gamesSize'))
      .map((game) => featuredGame(game, own?.get(game) ?? [], call)),
    dailyTotalGames: daily.length,
    dailyTotalLiveGames: count(games, GAME_LIVE_STATUSES), // also those that began before midnight
    gameweekCompletion: Math.round((100 * count(games, FINISHED_GAME_STATUSES)) / Math.max(games.length, 1)),
  };
};

const countsOf = <Key extends string>(counts: Partial<Record<Key, number>>) =>
  Object.entries(counts) as [Key, number][];

const watchedPreviews = ({ saved }: Asker) => saved('watchedPreviews', () => new Set<string>());

export default [
  serve('GET', 'GET_ALL_GAMEWEEKS_FOR_SPORT_ENDPOINT', '', ({ query, now }): GameweeksAnswer => ({
    gameweeks: listedGameweeks(sportOf(query.text('sport')), now).map(gameweekRecord),
  })),
  serve('GET', 'GET_GAMEWEEK_DIVISIONS_FULL_ENDPOINT', ':gameweek', ({ params, query, now }) => {
    query.ignore('withPickScoreRights', 'withRegisteredLineupsOnly');
    const gameweek = findGameweek(params.gameweek, sportOf(query.text('sport')));
    return DIVISIONS.filter(({ sport }) => sport === gameweek.sport).map((one) => divisionRecord(one, gameweek, now));
  }),

  serve('GET', 'GET_LANDING_PAGE', ':gameweek/landing', (call): LandingPageAnswer => {
    const { params, now, account } = call;
    const gameweek = findGameweek(params.gameweek);
    const manager = managerOf(account);
    const rewards = rewardsOf(manager ? entriesOfManager(manager, gameweek, now) : []);
    const sent = rewardsOf(entriesOf(gameweek, now));
    const timeline = timelineOf(gameweek, now);
    return {
      timeline,
      tiles: TILES[timeline],
      games: landingGames(gameweek, manager, call),
      previews: previewsOf(gameweek.number).map(({ id, creator, film }) => ({
        id,
        creatorName: creator,
        avatarUrl: picture('creators', creator),
        youtubeId: film,
        viewed: watchedPreviews(call).has(id),
      })),
      rewards: {
        level: rewards.level,
        gamingYield: amounts(rewards.eth),
        coins: rewards.coins,
        boxes: countsOf(rewards.boxes).map(([quality, count]) => ({ quality, count })),
        cards: countsOf(rewards.cards).map(([scarcity, count]) => ({ scarcity, count })),
      },
      sentRewardsStats: { totalCards: sum(Object.values(sent.cards)), totalBoxes: sum(Object.values(sent.boxes)) },
    };
  }),
  serve('POST', 'SET_PREVIEW_VIEWED', '', (call) => {
    watchedPreviews(call).add(findPreview(call.params.previewId).id);
  }),
];
