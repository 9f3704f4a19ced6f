import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { CardSeasonTypes } from '@/constants/cards';
import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import type { FootballInGameStats } from '@/constants/gameStatistics';
import type { FootballPositions } from '@/constants/positions';
import { SCARCITIES_SUPPLY, UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import type { AmericanLineupRecord } from '@/records/results';
import { TEST_NOW } from '@/testing/testNow';
import { formatNextRewards, getRewardRank } from '@/utils/nextRewards';
import { getTeams } from '@/utils/teams';
import { sumOf } from '../core/numbers';
import { americanResults } from '../views/americanResults';
import { cardRecord } from '../views/card';
import { footballResults } from '../views/footballResults';
import { footballStats } from '../views/footballStats';
import { gamingStats } from '../views/gamingStats';
import { managerEntry } from '../views/manager';
import { managersPerformance } from '../views/managersPerformance';
import { managerStats } from '../views/managerStats';
import { playerRecord } from '../views/player';
import { amounts, averagePrice, marketPrice, pastValuation, priceSplit, priceTables } from '../views/price';
import { teamRecord } from '../views/team';
import { wonCards } from '../views/wonRewards';
import { availabilityOf } from './availability';
import { averagesOf } from './averages';
import { writeScript as baseballScript } from './baseball/script';
import { sheetsIn as baseballSheets } from './baseball/sheet';
import { scriptOf as basketballScript } from './basketball/script';
import { sheetsIn as basketballSheets } from './basketball/sheet';
import type { Card } from './cards';
import { CAST, type Role } from './cast';
import { lineupsOf, winsOfMain } from './chosenLineups';
import { dealOf } from './deals';
import { DIVISIONS, divisionId, findDivision } from './divisions';
import { scriptOf, type Side } from './football/script';
import { countOf, sheetOf } from './football/sheet';
import { cardsOf, findCard, galleryCards } from './galleries';
import { findGame, gamesOf, gamesOfPlayer, gamesOfTeam, pointsOf, stateOf } from './games';
import {
  currentGameweek,
  findGameweek,
  gameweekId,
  gameweekOf,
  listedGameweeks,
  seasonOf,
  SPORTS,
  type Sport,
} from './gameweeks';
import { entriesOf, entriesOfManager } from './leaderboards';
import { LEAGUES } from './leagues';
import { ledgerOf, movesOf } from './ledger';
import { findListing, listingsOf, offerOf } from './listings';
import { findLongLeague, longLeagues, placesIn } from './longLeagues';
import { findManager, MAIN, managers } from './managers';
import { findPlayer, playersOf } from './players';
import { floorOf } from './prices';
import { rewardsOf } from './rewards';
import { bidsOf, ListingKinds } from './sales';
import { worldOf } from './sports';
import { standingsOf } from './standings';
import { findTeam, TEAMS } from './teams';
import type { Game } from './types';

const football = Sports.VexaloFootball;
const CURRENT = 560;
const now = TEST_NOW;

/** Each rule says what is wrong with a record, so that a failure names all broken ones. */
const broken = <Item>(
  items: Iterable<Item>,
  nameOf: (item: Item) => string,
  rules: Record<string, (item: Item) => boolean>,
) =>
  [...items].flatMap((item) =>
    Object.entries(rules).flatMap(([rule, holds]) => (holds(item) ? [] : [`${nameOf(item)}: ${rule}`])),
  );
const valuesOf = (sport: Sports) => getTeams(sport).map(({ value }) => value);
const isUnique = (list: unknown[]) => new Set(list).size === list.length;

const pastGames = Array.from({ length: 52 }, (_, i) => CURRENT - 52 + i).flatMap((number) =>
  worldOf(football).schedule(number),
);

test('teams, players and managers are found again by every id', () => {
  expect(isUnique(TEAMS.map(({ code, league }) => league + code))).toBe(true);
  expect(broken(TEAMS, ({ id }) => id, { 'is found': (team) => findTeam(team.id) === team })).toEqual([]);
  const players = SPORTS.flatMap(playersOf);
  expect(players).toHaveLength(1460 + 390 + 660);
  expect(
    broken(players, ({ id }) => id, {
      'is found': (player) => findPlayer(player.id) === player,
      'has an id that can be joined': ({ id }) => /^p\d{5}$/.test(id),
      'has clubs one after the other': ({ clubs }) => clubs.every(({ from }, i) => !i || clubs[i - 1]?.to === from),
    }),
  ).toEqual([]);
  expect(
    broken(managers(), ({ slug }) => slug, {
      'is found': (one) => [one.slug, one.vexaloId, one.address].every((id) => findManager(id) === one),
      'has an address of 40 digits': ({ address }) => /^0x[0-9a-f]{40}$/.test(address),
    }),
  ).toEqual([]);
});

test('the club filters of the app offer every club', () => {
  const offered = new Set(SPORTS.flatMap(valuesOf));
  const clubs = TEAMS.filter(({ isNational }) => !isNational);
  expect(broken(clubs, ({ id }) => id, { 'is offered': ({ id }) => offered.has(id) })).toEqual([]);
});

test('gameweeks follow one another without a gap, and one is always on', () => {
  for (const sport of SPORTS) {
    const gameweeks = listedGameweeks(sport, now);
    expect(
      broken(gameweeks, gameweekId, {
        'begins when the one before ends': ({ number, start }) => gameweekOf(sport, number - 1).end === start,
        'is found': (gameweek) => findGameweek(gameweekId(gameweek)).start === gameweek.start,
      }),
    ).toEqual([]);
    expect(gameweeks.filter(({ start, end }) => start <= now && now < end)).toHaveLength(1);
  }
});

const teamsIn = (games: Game[]) => games.flatMap(({ home, away }) => [home, away]);

test('every game of half a year has two elevens, and as many goals as scorers', () => {
  const stage = gamesOf(football, CURRENT, now);
  expect(isUnique(teamsIn(stage))).toBe(true);
  expect(
    broken([...pastGames, ...stage], ({ id }) => id, {
      'is found': (game) => findGame(game.id, now).kickOff === game.kickOff,
      'lies in its gameweek': ({ gameweek, kickOff, stage: part }) =>
        !!part || (gameweekOf(football, gameweek).start <= kickOff && kickOff < gameweekOf(football, gameweek).end),
      'has elevens of different players': (game) =>
        [scriptOf(game).home, scriptOf(game).away].every(({ lines, bench, out }) => {
          const all = [...lines.flat(), ...bench, ...out];
          return lines.flat().length === 11 && lines[0]?.length === 1 && isUnique(all);
        }),
      'has a scorer for each goal': (game) => {
        const { home, away } = scriptOf(game);
        const { home: homeGoals, away: awayGoals } = pointsOf(game, now);
        const { moment } = stateOf(game, now);
        const sum = ({ stays }: Side, name: 'Goals' | 'OwnGoals') =>
          [...stays.keys()].reduce((all, player) => all + countOf(sheetOf(game, player, moment), name), 0);
        const [of, by] = [sum(home, 'Goals') + sum(away, 'OwnGoals'), sum(away, 'Goals') + sum(home, 'OwnGoals')];
        return of === homeGoals && by === awayGoals;
      },
    }),
  ).toEqual([]);
});

test('a score is what its statistics are worth', () => {
  const sheets = pastGames.slice(-30).flatMap((game) => {
    const players = [...scriptOf(game).home.stays.keys(), ...scriptOf(game).away.stays.keys()];
    return players.map((player) => ({ player, game, stats: footballStats(player, game, now) }));
  });
  expect(
    broken(sheets, ({ player, game }) => `${player.id} in ${game.id}`, {
      'adds up': ({ player, stats }) => {
        const weights = Object.entries(FOOTBALL_SCORING_MATRIX_2022[player.position as FootballPositions]);
        const points = weights.reduce(
          (sum, [stat, weight]) => sum + (stats[stat as FootballInGameStats] ?? 0) * weight,
          0,
        );
        const { VX5Score = NaN, Level = NaN } = stats;
        return Math.abs(VX5Score - Math.min(Math.max(Level + points, 0), 100)) < 0.01;
      },
    }),
  ).toEqual([]);
});

const lastGames = (sport: Sport, gameweeks: number) => {
  const { number } = currentGameweek(sport, now);
  return Array.from({ length: gameweeks }, (_, i) => number - i - 1).flatMap(worldOf(sport).schedule);
};

test('basketball players score what their side scores', () => {
  const games = lastGames(Sports.VexaloBasketball, 3);
  expect(
    broken(games, ({ id }) => id, {
      'is found': (game) => findGame(game.id, now) === game,
      'has five on court': (game) =>
        basketballScript(game).sides.every(({ stints }) => stints.every((players) => new Set(players).size === 5)),
      'has its points from players': (game) => {
        const script = basketballScript(game);
        const sheets = basketballSheets(script);
        const points = script.sides.map(({ starters, bench }) =>
          [...starters, ...bench].reduce((sum, player) => sum + (sheets.get(player)?.points ?? 0), 0),
        );
        const { home, away } = pointsOf(game, now);
        return home !== away && points[0] === home && points[1] === away;
      },
      'has nobody who plays longer than it has lasted': (game) =>
        [...basketballSheets(basketballScript(game), 42).values()].every(({ minutes }) => minutes <= 5),
    }),
  ).toEqual([]);
  const counts = TEAMS.filter(({ sport }) => sport === Sports.VexaloBasketball).map(
    ({ id }) => gamesOfTeam(Sports.VexaloBasketball, id, 120, now).length,
  );
  expect(new Set(counts)).toEqual(new Set([0, 1, 3, 4, 5]));
});

test("baseball runs are those who came home, and every out is a pitcher's", () => {
  const scripts = lastGames(Sports.VexaloBaseball, 6).map((game) => ({ game, script: baseballScript(game) }));
  expect(
    broken(scripts, ({ game }) => game.id, {
      'is found': ({ game }) => findGame(game.id, now) === game,
      'has its runs': ({ game, script }) => {
        const { home, away } = pointsOf(game, now);
        const runs = [...baseballSheets(script).values()].reduce((sum, { Run }) => sum + Run, 0);
        return home !== away && runs === home + away;
      },
      'has three outs in every half inning but the last': ({ script }) => {
        const outs = [...baseballSheets(script).values()].reduce((sum, sheet) => sum + sheet.EliminatedBatters, 0);
        const halves = new Set(script.atBats.map(({ inning, half }) => inning + half)).size;
        return outs <= halves * 3 && outs > (halves - 1) * 3 - 1;
      },
    }),
  ).toEqual([]);
  const has = (fits: (script: (typeof scripts)[0]['script']) => boolean) => scripts.some(({ script }) => fits(script));
  expect([
    has(({ atBats }) => (atBats.at(-1)?.inning ?? 0) > 9),
    has(({ save }) => !!save),
    has(({ holds }) => holds.length > 0),
  ]).toEqual([true, true, true]);
});

test('tables say what the results say', () => {
  const season = pastGames.filter(({ kickOff }) => seasonOf(kickOff) === seasonOf(now));
  const lines = LEAGUES.flatMap(({ slug }) => standingsOf(slug, now));
  const goals = (team: string, own: boolean) =>
    season.reduce((sum, game) => {
      if (game.competition !== findTeam(team).league || ![game.home, game.away].includes(team)) return sum;
      return sum + pointsOf(game, now)[(game.home === team) === own ? 'home' : 'away'];
    }, 0);
  expect(
    broken(lines, ({ team }) => team.id, {
      'has its goals': ({ team, scored }) => scored === goals(team.id, true),
      'has its goals against': ({ team, conceded }) => conceded === goals(team.id, false),
      'has played as often as it won, drew and lost': (line) => line.played === line.won + line.drawn + line.lost,
      'has its points': ({ won, drawn, points }) => points === 3 * won + drawn,
    }),
  ).toEqual([]);
});

test('each card is there once, in a gallery or for sale', () => {
  const owned = SPORTS.flatMap(galleryCards);
  const onSale = Object.values(ListingKinds).flatMap((kind) => SPORTS.flatMap((sport) => listingsOf(kind, sport, now)));
  const cards = new Set([...owned, ...onSale.flatMap((listing) => listing.cards)]);
  expect(isUnique([...cards].map(({ id }) => id))).toBe(true);
  expect(
    broken(cards, ({ slug }) => slug, {
      'is found': (card) => findCard(card.id) === card,
      'has an id of 12 digits': ({ id }) => /^0x[0-9a-f]{12}$/.test(id),
      'lies within the supply': ({ player, scarcity, serial }) =>
        serial <= (SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 0),
      'went from hand to hand until its owner had it': (card) => {
        const moves = movesOf(card, now);
        const isInOrder = moves.every(
          ({ date, from }, i) => !i || (date > (moves[i - 1]?.date ?? 0) && from === moves[i - 1]?.to),
        );
        return isInOrder && moves.at(-1)?.to === card.owner;
      },
    }),
  ).toEqual([]);
  expect(
    broken(onSale, ({ id }) => id, {
      'is found': (listing) => findListing(listing.kind, listing.id, now) === listing,
      'ends with its buyer': (listing) => !bidsOf(listing).length || bidsOf(listing).at(-1)?.price === listing.price,
    }),
  ).toEqual([]);
});

test('the gallery of the main account is what her ledger leaves her', () => {
  const main = findManager(MAIN);
  const ledger = ledgerOf(main, now);
  const count = (card: Card) =>
    ledger.reduce((sum, move) => sum + (move.card !== card ? 0 : move.to === main ? 1 : -1), 0);
  const held = [...new Set(ledger.map(({ card }) => card))].filter((card) => count(card) > 0);
  expect(new Set(held)).toEqual(new Set(cardsOf(main)));
  expect((ledger[0]?.date ?? 0) - (ledger.at(-1)?.date ?? 0)).toBeGreaterThan(3 * 365 * ONE_DAY_AS_MS);
  const deals = ledger.flatMap((move) => dealOf(move, now) ?? []);
  expect(deals.length).toBeGreaterThan(200);
  expect(
    broken(deals, ({ id }) => id, { 'is found': ({ kind, id, end }) => findListing(kind, id, now).end === end }),
  ).toEqual([]);
});

/** One lineup shows what becomes of a player who has none. */
const WITH_IDLE_PLAYER = 'basketball-week0120-champion_rare--marie-orvelin-1';
test('lineups hold owned cards of different players who have a game', () => {
  const gameweeks = SPORTS.flatMap((sport) => {
    const { number } = currentGameweek(sport, now);
    return [number, number - 1, number - 2].map((one) => gameweekOf(sport, one));
  });
  for (const gameweek of gameweeks) {
    const entries = entriesOf(gameweek, now);
    expect(isUnique(entries.map(({ lineup }) => lineup.id))).toBe(true);
    const uses = new Map<Card, number>();
    for (const card of entries.flatMap(({ lineup }) => lineup.cards)) uses.set(card, (uses.get(card) ?? 0) + 1);
    expect(
      broken(entries, ({ lineup }) => lineup.id, {
        'has another player in each slot': ({ lineup }) =>
          new Set(lineup.cards.map(({ player }) => player)).size === worldOf(gameweek.sport).slots.length,
        'holds owned cards': ({ lineup }) => lineup.cards.every(({ owner }) => owner === lineup.manager),
        'shares no card': ({ lineup }) => lineup.cards.every((card) => uses.get(card) === 1),
        'holds players with a game': ({ lineup }) =>
          lineup.cards.filter(({ player }) => !gamesOfPlayer(player, gameweek.number, now).length).length ===
          Number(lineup.id === WITH_IDLE_PLAYER),
      }),
    ).toEqual([]);
  }
});

test('the main account stands where it shows something', () => {
  const places = (number: number) =>
    entriesOfManager(findManager(MAIN), gameweekOf(football, number), now).map(
      ({ lineup, rank }) => `${lineup.division.name} #${rank}${lineup.hidden ? ' hidden' : ''}`,
    );
  expect(places(CURRENT)).toHaveLength(8);
  expect(places(CURRENT)).toEqual(
    expect.arrayContaining([
      'Global All Star Limited #20',
      'Global All Star Limited #21',
      'Global All Star Rare #2',
      'Global All Star Unique #2 hidden',
    ]),
  );
  const wins = winsOfMain(football, now);
  const rewards = [1, 2, 3, 4, 5, 6].map((back) => {
    const gameweek = gameweekOf(football, CURRENT - back);
    const entries = entriesOfManager(findManager(MAIN), gameweek, now);
    const { level, coins } = rewardsOf(entries);
    // The ledger knows the same prizes without working out every game.
    const known = wins.filter((win) => win.gameweek.number === gameweek.number).map(({ prize }) => prize);
    expect(new Set(entries.flatMap(({ prize }) => prize ?? []))).toEqual(new Set(known));
    return [level, coins > 0, places(gameweek.number).length > 0];
  });
  expect(rewards).toEqual([
    ['high', true, true],
    ['medium', true, true],
    ['low', true, true],
    ['low', true, true], // coins alone
    ['no_rewards', false, true],
    ['no_rewards', false, false],
  ]);
});

test('what the main account has entered stays hers when the gameweek ends', () => {
  for (const sport of SPORTS) {
    const current = currentGameweek(sport, now);
    const lineups = lineupsOf(findManager(MAIN), current, now);
    expect(lineups.length).toBeGreaterThan(1);
    expect(lineupsOf(findManager(MAIN), current, current.end + ONE_DAY_AS_MS)).toEqual(lineups);
    // Her ledger knows how they ended.
    const wins = winsOfMain(sport, current.end).filter(({ gameweek }) => gameweek.number === current.number);
    const prizes = entriesOfManager(findManager(MAIN), current, current.end).flatMap(({ prize }) => prize ?? []);
    expect(new Set(wins.map(({ prize }) => prize))).toEqual(new Set(prizes));
  }
});

test('what a manager has won is told alike everywhere', () => {
  const noah = findManager('noah-tressigny');
  const { total_rewards, cards } = gamingStats(noah, now);
  const { rewards } =
    managerStats({ manager: noah, sport: football, currency: 'eth', now }).key_stats?.owned_cards ?? {};
  expect([total_rewards, cards?.length]).toEqual([rewards, rewards]);
  expect(total_rewards).toBeGreaterThan(5);
  const boxes = managersPerformance(managers(), gameweekOf(football, CURRENT - 1), now).flatMap((one) =>
    Object.values(one.probabilisticBundleRewards ?? {}).flatMap((won) => won ?? []),
  );
  expect(boxes.length).toBeGreaterThan(5);
  for (const { total, scarcities = [] } of boxes) expect(sumOf(scarcities, ({ count }) => count)).toBe(total);

  const main = findManager(MAIN);
  const last = gameweekOf(football, CURRENT - 1);
  const inStatistics = gamingStats(main, now).cards?.filter(({ gameweek }) => gameweek?.GwNumber === last.number);
  const inRewards = entriesOfManager(main, last, now).flatMap((entry) => wonCards(entry, now));
  expect(inRewards.map(({ card }) => card.TokenId).sort()).toEqual(
    inStatistics?.map(({ card }) => card.TokenId).sort(),
  );
});

test('a place is projected until its gameweek has ended, and never below the last one', () => {
  const lineupsIn = (number: number) => {
    const entries = entriesOfManager(findManager(MAIN), gameweekOf(Sports.VexaloBasketball, number), now);
    return americanResults(entries, now).lineups?.map(({ lineup }) => [lineup.projRank, lineup.minRank]);
  };
  expect(lineupsIn(119)).toEqual([
    [undefined, undefined],
    [undefined, undefined],
  ]);
  expect(lineupsIn(120)).toEqual([
    [3, 13],
    [4, 11], // of 11
    [10, 10],
  ]);
});

test('a lineup that wins nothing holds a level without a reward', () => {
  const unrewarded = (sport: Sport) => entriesOf(currentGameweek(sport, now), now).find(({ prize }) => !prize)!;
  const entry = unrewarded(football);
  const { rewards_overview } = footballResults([entry], entry.lineup.gameweek, now);
  const american = americanResults([unrewarded(Sports.VexaloBasketball)], now).lineups?.[0] as AmericanLineupRecord;
  for (const levels of [rewards_overview?.[entry.lineup.id] ?? [], formatNextRewards(american)]) {
    expect(levels[getRewardRank(levels)]).toMatchObject({ eth: 0, reward_cards: [] });
  }
});

test('without points a lineup wins nothing, though few others have any', () => {
  const gameweek = currentGameweek(football, now);
  const idle = entriesOf(gameweek, gameweek.start).filter(({ rank, score }) => rank <= 5 && score === 0);
  expect(idle.length).toBeGreaterThan(5);
  const { rewards, rewards_overview } = footballResults(idle, gameweek, gameweek.start);
  expect(rewards).toEqual([]);
  const held = Object.values(rewards_overview ?? {}).map((levels = []) => levels[getRewardRank(levels)]?.eth);
  expect(new Set(held)).toEqual(new Set([0]));
});

test('below zero points the next reward is one', () => {
  const gameweek = currentGameweek(Sports.VexaloBaseball, now);
  const last = entriesOf(gameweek, gameweek.start).at(-1)!;
  const [lineup] = americanResults([last], gameweek.start).lineups ?? [];
  expect(lineup?.lineup?.score).toBeLessThan(0);
  expect(lineup?.currentReward?.nextEth).toBeGreaterThan(0);
});

test('a long league adds up the best gameweeks of its month', () => {
  const [league] = longLeagues(now);
  const places = league ? placesIn(league, now) : [];
  expect(league && findLongLeague(league.id)).toEqual(league);
  expect(places.length).toBeGreaterThan(95);
  expect(
    broken(places, ({ manager }) => manager.slug, {
      'has the sum of what counts': ({ total, scores }) => {
        const counted = scores.flatMap((one) => (one?.isCounted ? one.entry.score : []));
        return counted.length <= 4 && Math.abs(counted.reduce((sum, score) => sum + score, 0) - total) < 0.01;
      },
    }),
  ).toEqual([]);
});

test('divisions are found by each of their names', () => {
  const gameweek = gameweekOf(football, CURRENT);
  expect(
    broken(DIVISIONS, ({ shortId }) => shortId, {
      'is found': (one) => [divisionId(one, gameweek), one.shortId, one.name].every((id) => findDivision(id) === one),
    }),
  ).toEqual([]);
});

test('a price is the same amount in each of its forms', () => {
  const lot = {
    player: findPlayer(CAST.playerWithKnownFloor),
    scarcity: UppercaseScarcities.Limited,
    season: CardSeasonTypes.All,
  } as const;
  const floor = floorOf(lot, now);
  expect(amounts(floor)).toEqual({ eth: 0.0523, eur: 130.75, usd: 151.67, gbp: 112.45 });
  expect(marketPrice(floor)).toEqual({ Price: 0.0523, PriceEur: 130.75, PriceUsd: 151.67, PriceGbp: 112.45 });
  expect(averagePrice(floor)).toEqual({ Average: 0.0523, EurAverage: 130.75, UsdAverage: 151.67, GbpAverage: 112.45 });
  expect(pastValuation(floor)).toEqual({ Valuation: 0.0523, Eur: 130.75, Usd: 151.67, Gbp: 112.45 });
  expect(priceTables(lot.player, now).floor.ALL?.LIMITED).toEqual(amounts(floor));
  expect(priceSplit(lot.player, now).LIMITED?.ALL?.bestMarketPrice).toEqual(amounts(floor));
});

test('nobody is shown a red card but in football', () => {
  const motives = SPORTS.map((sport) => playersOf(sport).map((player) => availabilityOf(player, 240).motive));
  expect(motives.map((list) => list.includes('Red card suspension'))).toEqual([true, false, false]);
});

test('the cast plays its roles', () => {
  const player = (role: Role) => playerRecord(findPlayer(CAST[role]), now);
  expect(player('playerWithoutPicture').Avatar).toBe('');
  expect(player('playerWithoutSport').Sport).toBe('');
  expect(player('playerWithoutClub').TeamId).toBe('');
  expect(player('namesake').DisplayName).toBe(player('otherNamesake').DisplayName);
  expect(player('playerWithSingleName')).toMatchObject({ DisplayName: 'Zandoval', MatchName: '' });
  expect(findPlayer(CAST.playerWhoMoved).clubs).toHaveLength(2);
  expect(findPlayer(CAST.playerWithoutCards).hasCards).toBe(false);
  expect(gamesOfPlayer(findPlayer(CAST.playerWithoutNextGame), CURRENT + 1, now)).toEqual([]);
  expect(averagesOf(findPlayer(CAST.playerWithoutFortyGameAverage), 40, now).total).toBe(-1);
  const prices = (role: Role) => priceSplit(findPlayer(CAST[role]), now);
  expect([prices('playerWithoutPrices'), prices('playerWithoutCards')]).toEqual([{}, {}]);
  expect(Object.keys(prices('playerWithoutInSeasonPrice').LIMITED ?? {})).toEqual(['ALL', 'CLASSIC']);
  expect(prices('playerWithTinyPrice').LIMITED?.ALL?.bestMarketPrice).toMatchObject({ eth: 0, eur: 0.1 });
  expect(prices('playerWithHugePrice').UNIQUE?.ALL?.bestMarketPrice?.eth).toBe(1250);
  expect(teamRecord(findTeam(CAST.clubWithoutLogo)).PictureUrl).toBe('');
  const card = findCard(CAST.cardWithoutSeason);
  expect([cardRecord(card, now).Season, card.owner?.slug, offerOf(card, now)?.seller?.slug]).toEqual([
    undefined,
    MAIN,
    MAIN,
  ]);
  expect(managerEntry(findManager(CAST.managerWithoutPicture)).PictureUrl).toBe('');
});

/**
 * The same world on every machine and in every time zone. When you meant to change it, take over the new values; when
 * you only added something, look why it moved what was there.
 */
test('the world is the same everywhere', async () => {
  const script = `console.log(JSON.stringify(require('./server/world/digest.ts').digestsOf(${now})))`;
  const options = { env: { ...process.env, TZ: 'Pacific/Auckland' } };
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', '-e', script], options);
  const digests = {
    players: '89bf2aa5a340',
    games: '951aca9ac3c2',
    prices: 'b759c3d7d29d',
    results: '103e8d2b47f1',
    managers: 'a922c6ad4b60',
    cards: '0b458868560a',
    market: 'fe7562e6973e',
    ledger: 'a45a584fd9db',
    lineups: 'af616023c16e',
  };
  expect(JSON.parse(stdout)).toEqual(digests);
});
