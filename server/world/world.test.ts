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
import { sumBy } from '../core/numbers';
import { toAmericanResults } from '../views/americanResults';
import { toCardRecord } from '../views/card';
import { toFootballPlayerStats } from '../views/footballPlayerStats';
import { toFootballResults } from '../views/footballResults';
import { gamingStats } from '../views/gamingStats';
import { toPublicManagerProfile } from '../views/manager';
import { managersPerformance } from '../views/managersPerformance';
import { managerStats } from '../views/managerStats';
import { toPlayerRecord } from '../views/player';
import {
  toCurrencyValues,
  toAveragePrice,
  marketPrice,
  toPastValuation,
  toPricesByScarcityAndSeason,
  toPlayerPricesResponse,
} from '../views/price';
import { toTeamRecord } from '../views/team';
import { getWonCards } from '../views/wonRewards';
import { availabilityOf } from './availability';
import { averagesOf } from './averages';
import { getStatsByPlayer as getBaseballStats } from './baseball/playerStats';
import { writeScript as writeBaseballScript } from './baseball/script';
import { getStatsByPlayer as getBasketballStats } from './basketball/playerStats';
import { scriptOf as getBasketballScript } from './basketball/script';
import type { Card } from './cards';
import { lineupsOf, getMainAccountWins } from './chosenLineups';
import { DIVISIONS, divisionId, findDivision } from './divisions';
import { EDGE_CASE_IDS, type Role } from './edgeCases';
import { getStatCount, getPlayerGameStats } from './football/playerStats';
import { scriptOf, type Side } from './football/script';
import { cardsOf, findCard, galleryCards } from './galleries';
import { findGame, gamesOf, gamesOfPlayer, gamesOfTeam, getGameScore, stateOf } from './games';
import {
  getCurrentGameweek,
  findGameweek,
  gameweekId,
  getGameweek,
  getListedGameweeks,
  getSeason,
  SPORTS,
  type Sport,
} from './gameweeks';
import { entriesOf, entriesOfManager } from './leaderboards';
import { FOOTBALL_LEAGUES } from './leagues';
import { ledgerOf, movesOf } from './ledger';
import { findListing, listingsOf, offerOf } from './listings';
import { findLongTermLeague, getLongTermLeagues, getLeagueStandings } from './longTermLeagues';
import { findManager, MAIN_ACCOUNT_SLUG, getManagers } from './managers';
import { getPastListing } from './pastListings';
import { findPlayer, playersOf } from './players';
import { getFloorPrice } from './prices';
import { sumRewards } from './rewards';
import { bidsOf, ListingKinds } from './sales';
import { getWorld } from './sports';
import { standingsOf } from './standings';
import { findTeam, TEAMS } from './teams';
import type { Game } from './types';

const football = Sports.VexaloFootball;
const CURRENT_GAMEWEEK = 560;
const now = TEST_NOW;

/** Returns each violation of a rule as text with the item's name, so that a failed test lists all of them. */
const findBrokenRules = <Item>(
  items: Iterable<Item>,
  getName: (item: Item) => string,
  rules: Record<string, (item: Item) => boolean>,
) =>
  [...items].flatMap((item) =>
    Object.entries(rules).flatMap(([rule, isValid]) => (isValid(item) ? [] : [`${getName(item)}: ${rule}`])),
  );
const getClubFilterValues = (sport: Sports) => getTeams(sport).map(({ value }) => value);
const hasUniqueItems = (list: unknown[]) => new Set(list).size === list.length;

const pastGames = Array.from({ length: 52 }, (_, i) => CURRENT_GAMEWEEK - 52 + i).flatMap((number) =>
  getWorld(football).schedule(number),
);

test('finds teams, players and managers by each of their ids', () => {
  expect(hasUniqueItems(TEAMS.map(({ code, league }) => league + code))).toBe(true);
  expect(findBrokenRules(TEAMS, ({ id }) => id, { 'is found': (team) => findTeam(team.id) === team })).toEqual([]);
  const players = SPORTS.flatMap(playersOf);
  expect(players).toHaveLength(1460 + 390 + 660);
  expect(
    findBrokenRules(players, ({ id }) => id, {
      'is found': (player) => findPlayer(player.id) === player,
      'has an id like p00001': ({ id }) => /^p\d{5}$/.test(id),
      'has no gaps between clubs': ({ clubs }) => clubs.every(({ from }, i) => !i || clubs[i - 1]?.to === from),
    }),
  ).toEqual([]);
  expect(
    findBrokenRules(getManagers(), ({ slug }) => slug, {
      'is found': (item) => [item.slug, item.vexaloId, item.address].every((id) => findManager(id) === item),
      'has an address of 40 hex digits': ({ address }) => /^0x[0-9a-f]{40}$/.test(address),
    }),
  ).toEqual([]);
});

test("only has clubs that the app's club filters offer", () => {
  const filterValues = new Set(SPORTS.flatMap(getClubFilterValues));
  const clubs = TEAMS.filter(({ isNational }) => !isNational);
  expect(findBrokenRules(clubs, ({ id }) => id, { 'is offered': ({ id }) => filterValues.has(id) })).toEqual([]);
});

test('has one gameweek in progress, and no gaps between gameweeks', () => {
  for (const sport of SPORTS) {
    const gameweeks = getListedGameweeks(sport, now);
    expect(
      findBrokenRules(gameweeks, gameweekId, {
        'starts when the previous one ends': ({ number, start }) => getGameweek(sport, number - 1).end === start,
        'is found': (gameweek) => findGameweek(gameweekId(gameweek)).start === gameweek.start,
      }),
    ).toEqual([]);
    expect(gameweeks.filter(({ start, end }) => start <= now && now < end)).toHaveLength(1);
  }
});

const getTeamIds = (games: Game[]) => games.flatMap(({ home, away }) => [home, away]);

test('gives every football game two full teams and a scorer for each goal', () => {
  const currentGames = gamesOf(football, CURRENT_GAMEWEEK, now);
  expect(hasUniqueItems(getTeamIds(currentGames))).toBe(true);
  expect(
    findBrokenRules([...pastGames, ...currentGames], ({ id }) => id, {
      'is found': (game) => findGame(game.id, now).kickOff === game.kickOff,
      'starts during its gameweek': ({ gameweek, kickOff, stage: stagedAs }) =>
        !!stagedAs ||
        (getGameweek(football, gameweek).start <= kickOff && kickOff < getGameweek(football, gameweek).end),
      'has eleven different starters per team': (game) =>
        [scriptOf(game).home, scriptOf(game).away].every(({ lines, bench, out }) => {
          const all = [...lines.flat(), ...bench, ...out];
          return lines.flat().length === 11 && lines[0]?.length === 1 && hasUniqueItems(all);
        }),
      'has a scorer for each goal': (game) => {
        const { home, away } = scriptOf(game);
        const { home: homeGoals, away: awayGoals } = getGameScore(game, now);
        const { moment } = stateOf(game, now);
        const sum = ({ timesOnField }: Side, name: 'Goals' | 'OwnGoals') =>
          [...timesOnField.keys()].reduce(
            (all, player) => all + getStatCount(getPlayerGameStats(game, player, moment), name),
            0,
          );
        const [homeScorers, awayScorers] = [
          sum(home, 'Goals') + sum(away, 'OwnGoals'),
          sum(away, 'Goals') + sum(home, 'OwnGoals'),
        ];
        return homeScorers === homeGoals && awayScorers === awayGoals;
      },
    }),
  ).toEqual([]);
});

test('calculates football scores that match the statistics', () => {
  const playerStats = pastGames.slice(-30).flatMap((game) => {
    const players = [...scriptOf(game).home.timesOnField.keys(), ...scriptOf(game).away.timesOnField.keys()];
    return players.map((player) => ({ player, game, stats: toFootballPlayerStats(player, game, now) }));
  });
  expect(
    findBrokenRules(playerStats, ({ player, game }) => `${player.id} in ${game.id}`, {
      'has a score that matches the statistics': ({ player, stats }) => {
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
  const { number } = getCurrentGameweek(sport, now);
  return Array.from({ length: gameweeks }, (_, i) => number - i - 1).flatMap(getWorld(sport).schedule);
};

test('gives basketball teams the points that their players scored', () => {
  const games = lastGames(Sports.VexaloBasketball, 3);
  expect(
    findBrokenRules(games, ({ id }) => id, {
      'is found': (game) => findGame(game.id, now) === game,
      'always has five players of each team on the court': (game) =>
        getBasketballScript(game).sides.every(({ stints }) => stints.every((players) => new Set(players).size === 5)),
      'has the points that its players scored': (game) => {
        const script = getBasketballScript(game);
        const playerStats = getBasketballStats(script);
        const points = script.sides.map(({ starters, bench }) =>
          [...starters, ...bench].reduce((sum, player) => sum + (playerStats.get(player)?.points ?? 0), 0),
        );
        const { home, away } = getGameScore(game, now);
        return home !== away && points[0] === home && points[1] === away;
      },
      'has no player with more minutes than have been played': (game) =>
        [...getBasketballStats(getBasketballScript(game), 42).values()].every(({ minutes }) => minutes <= 5),
    }),
  ).toEqual([]);
  const counts = TEAMS.filter(({ sport }) => sport === Sports.VexaloBasketball).map(
    ({ id }) => gamesOfTeam(Sports.VexaloBasketball, id, 120, now).length,
  );
  expect(new Set(counts)).toEqual(new Set([0, 1, 3, 4, 5]));
});

test("calculates baseball runs and outs that match the players' statistics", () => {
  const scripts = lastGames(Sports.VexaloBaseball, 6).map((game) => ({ game, script: writeBaseballScript(game) }));
  expect(
    findBrokenRules(scripts, ({ game }) => game.id, {
      'is found': ({ game }) => findGame(game.id, now) === game,
      'has the runs that its players scored': ({ game, script }) => {
        const { home, away } = getGameScore(game, now);
        const runs = [...getBaseballStats(script).values()].reduce((sum, { Run }) => sum + Run, 0);
        return home !== away && runs === home + away;
      },
      'has three outs in every half inning but the last': ({ script }) => {
        const outs = [...getBaseballStats(script).values()].reduce((sum, stats) => sum + stats.EliminatedBatters, 0);
        const halfInningCount = new Set(script.atBats.map(({ inning, half }) => inning + half)).size;
        return outs <= halfInningCount * 3 && outs > (halfInningCount - 1) * 3 - 1;
      },
    }),
  ).toEqual([]);
  const hasGameWith = (matches: (script: (typeof scripts)[0]['script']) => boolean) =>
    scripts.some(({ script }) => matches(script));
  expect([
    hasGameWith(({ atBats }) => (atBats.at(-1)?.inning ?? 0) > 9),
    hasGameWith(({ save }) => !!save),
    hasGameWith(({ holds }) => holds.length > 0),
  ]).toEqual([true, true, true]);
});

test('calculates league standings that match the results', () => {
  const season = pastGames.filter(({ kickOff }) => getSeason(kickOff) === getSeason(now));
  const standings = FOOTBALL_LEAGUES.flatMap(({ slug }) => standingsOf(slug, now));
  const countGoals = (team: string, isScored: boolean) =>
    season.reduce((sum, game) => {
      if (game.competition !== findTeam(team).league || ![game.home, game.away].includes(team)) return sum;
      return sum + getGameScore(game, now)[(game.home === team) === isScored ? 'home' : 'away'];
    }, 0);
  expect(
    findBrokenRules(standings, ({ team }) => team.id, {
      'has the goals that it scored in its games': ({ team, scored }) => scored === countGoals(team.id, true),
      'has the goals that it conceded in its games': ({ team, conceded }) => conceded === countGoals(team.id, false),
      'has played as often as it won, drew and lost': (standing) =>
        standing.played === standing.won + standing.drawn + standing.lost,
      'has three points for each win and one for each draw': ({ won, drawn, points }) => points === 3 * won + drawn,
    }),
  ).toEqual([]);
});

test('gives every card in galleries and on the market a unique id', () => {
  const ownedCards = SPORTS.flatMap(galleryCards);
  const onSale = Object.values(ListingKinds).flatMap((kind) => SPORTS.flatMap((sport) => listingsOf(kind, sport, now)));
  const cards = new Set([...ownedCards, ...onSale.flatMap((listing) => listing.cards)]);
  expect(hasUniqueItems([...cards].map(({ id }) => id))).toBe(true);
  expect(
    findBrokenRules(cards, ({ slug }) => slug, {
      'is found': (card) => findCard(card.id) === card,
      'has an id of 12 hex digits': ({ id }) => /^0x[0-9a-f]{12}$/.test(id),
      'has a serial number within the supply': ({ player, scarcity, serial }) =>
        serial <= (SCARCITIES_SUPPLY[player.sport]?.[scarcity] ?? 0),
      'has consecutive moves that end with its owner': (card) => {
        const moves = movesOf(card, now);
        const isInOrder = moves.every(
          ({ date, from }, i) => !i || (date > (moves[i - 1]?.date ?? 0) && from === moves[i - 1]?.to),
        );
        return isInOrder && moves.at(-1)?.to === card.owner;
      },
    }),
  ).toEqual([]);
  expect(
    findBrokenRules(onSale, ({ id }) => id, {
      'is found': (listing) => findListing(listing.kind, listing.id, now) === listing,
      'has a last bid at the final price': (listing) =>
        !bidsOf(listing).length || bidsOf(listing).at(-1)?.price === listing.price,
    }),
  ).toEqual([]);
});

test("keeps the main account's ledger consistent with its gallery", () => {
  const main = findManager(MAIN_ACCOUNT_SLUG);
  const ledger = ledgerOf(main, now);
  const count = (card: Card) =>
    ledger.reduce((sum, move) => sum + (move.card !== card ? 0 : move.to === main ? 1 : -1), 0);
  const actual = [...new Set(ledger.map(({ card }) => card))].filter((card) => count(card) > 0);
  expect(new Set(actual)).toEqual(new Set(cardsOf(main)));
  expect((ledger[0]?.date ?? 0) - (ledger.at(-1)?.date ?? 0)).toBeGreaterThan(3 * 365 * ONE_DAY_AS_MS);
  const pastListings = ledger.flatMap((move) => getPastListing(move, now) ?? []);
  expect(pastListings.length).toBeGreaterThan(200);
  expect(
    findBrokenRules(pastListings, ({ id }) => id, {
      'is found': ({ kind, id, end }) => findListing(kind, id, now).end === end,
    }),
  ).toEqual([]);
});

/** The only lineup that is allowed to contain a player without a game. */
const LINEUP_WITH_IDLE_PLAYER = 'basketball-week0120-champion_rare--marie-orvelin-1';
test('fills lineups with owned cards of different players who have a game', () => {
  const gameweeks = SPORTS.flatMap((sport) => {
    const { number } = getCurrentGameweek(sport, now);
    return [number, number - 1, number - 2].map((item) => getGameweek(sport, item));
  });
  for (const gameweek of gameweeks) {
    const entries = entriesOf(gameweek, now);
    expect(hasUniqueItems(entries.map(({ lineup }) => lineup.id))).toBe(true);
    const useCounts = new Map<Card, number>();
    for (const card of entries.flatMap(({ lineup }) => lineup.cards))
      useCounts.set(card, (useCounts.get(card) ?? 0) + 1);
    expect(
      findBrokenRules(entries, ({ lineup }) => lineup.id, {
        'has a different player in each slot': ({ lineup }) =>
          new Set(lineup.cards.map(({ player }) => player)).size === getWorld(gameweek.sport).slots.length,
        "only contains its manager's cards": ({ lineup }) =>
          lineup.cards.every(({ owner }) => owner === lineup.manager),
        'shares no card with other lineups': ({ lineup }) => lineup.cards.every((card) => useCounts.get(card) === 1),
        'only contains players with a game': ({ lineup }) =>
          lineup.cards.filter(({ player }) => !gamesOfPlayer(player, gameweek.number, now).length).length ===
          Number(lineup.id === LINEUP_WITH_IDLE_PLAYER),
      }),
    ).toEqual([]);
  }
});

test('gives the main account a variety of ranks and rewards', () => {
  const rankings = (number: number) =>
    entriesOfManager(findManager(MAIN_ACCOUNT_SLUG), getGameweek(football, number), now).map(
      ({ lineup, rank }) => `${lineup.division.name} #${rank}${lineup.hidden ? ' hidden' : ''}`,
    );
  expect(rankings(CURRENT_GAMEWEEK)).toHaveLength(8);
  expect(rankings(CURRENT_GAMEWEEK)).toEqual(
    expect.arrayContaining([
      'Global All Star Limited #20',
      'Global All Star Limited #21',
      'Global All Star Rare #2',
      'Global All Star Unique #2 hidden',
    ]),
  );
  const wins = getMainAccountWins(football, now);
  const rewards = [1, 2, 3, 4, 5, 6].map((gameweeksAgo) => {
    const gameweek = getGameweek(football, CURRENT_GAMEWEEK - gameweeksAgo);
    const entries = entriesOfManager(findManager(MAIN_ACCOUNT_SLUG), gameweek, now);
    const { level, coins } = sumRewards(entries);
    // The wins that the ledger is based on must have the same prizes.
    const wonPrizes = wins.filter((win) => win.gameweek.number === gameweek.number).map(({ prize }) => prize);
    expect(new Set(entries.flatMap(({ prize }) => prize ?? []))).toEqual(new Set(wonPrizes));
    return [level, coins > 0, rankings(gameweek.number).length > 0];
  });
  expect(rewards).toEqual([
    ['high', true, true],
    ['medium', true, true],
    ['low', true, true],
    ['low', true, true], // the only rewards are coins
    ['no_rewards', false, true],
    ['no_rewards', false, false],
  ]);
});

test("keeps the main account's lineups when the gameweek ends", () => {
  for (const sport of SPORTS) {
    const current = getCurrentGameweek(sport, now);
    const lineups = lineupsOf(findManager(MAIN_ACCOUNT_SLUG), current, now);
    expect(lineups.length).toBeGreaterThan(1);
    expect(lineupsOf(findManager(MAIN_ACCOUNT_SLUG), current, current.end + ONE_DAY_AS_MS)).toEqual(lineups);
    // The wins that the ledger is based on must have the same prizes as these lineups.
    const wins = getMainAccountWins(sport, current.end).filter(({ gameweek }) => gameweek.number === current.number);
    const prizes = entriesOfManager(findManager(MAIN_ACCOUNT_SLUG), current, current.end).flatMap(
      ({ prize }) => prize ?? [],
    );
    expect(new Set(wins.map(({ prize }) => prize))).toEqual(new Set(prizes));
  }
});

test('returns the same rewards for a manager in different responses', () => {
  const noah = findManager('noah-tressigny');
  const { total_rewards, cards } = gamingStats(noah, now);
  const { rewards } =
    managerStats({ manager: noah, sport: football, currency: 'eth', now }).key_stats?.owned_cards ?? {};
  expect([total_rewards, cards?.length]).toEqual([rewards, rewards]);
  expect(total_rewards).toBeGreaterThan(5);
  const boxes = managersPerformance(getManagers(), getGameweek(football, CURRENT_GAMEWEEK - 1), now).flatMap((item) =>
    Object.values(item.probabilisticBundleRewards ?? {}).flatMap((won) => won ?? []),
  );
  expect(boxes.length).toBeGreaterThan(5);
  for (const { total, scarcities = [] } of boxes) expect(sumBy(scarcities, ({ count }) => count)).toBe(total);

  const main = findManager(MAIN_ACCOUNT_SLUG);
  const last = getGameweek(football, CURRENT_GAMEWEEK - 1);
  const cardsInStatistics = gamingStats(main, now).cards?.filter(({ gameweek }) => gameweek?.GwNumber === last.number);
  const cardsInRewards = entriesOfManager(main, last, now).flatMap((entry) => getWonCards(entry, now));
  expect(cardsInRewards.map(({ card }) => card.TokenId).sort()).toEqual(
    cardsInStatistics?.map(({ card }) => card.TokenId).sort(),
  );
});

test('projects ranks until the gameweek ends, and never below the last rank', () => {
  const getProjectedRanks = (number: number) => {
    const entries = entriesOfManager(findManager(MAIN_ACCOUNT_SLUG), getGameweek(Sports.VexaloBasketball, number), now);
    return toAmericanResults(entries, now).lineups?.map(({ lineup }) => [lineup.projRank, lineup.minRank]);
  };
  expect(getProjectedRanks(119)).toEqual([
    [undefined, undefined],
    [undefined, undefined],
  ]);
  expect(getProjectedRanks(120)).toEqual([
    [3, 13],
    [4, 11], // the division has 11 lineups
    [10, 10],
  ]);
});

test('returns a reward level without rewards for lineups that win nothing', () => {
  const findEntryWithoutPrize = (sport: Sport) =>
    entriesOf(getCurrentGameweek(sport, now), now).find(({ prize }) => !prize)!;
  const entry = findEntryWithoutPrize(football);
  const { rewards_overview } = toFootballResults([entry], entry.lineup.gameweek, now);
  const americanLineup = toAmericanResults([findEntryWithoutPrize(Sports.VexaloBasketball)], now)
    .lineups?.[0] as AmericanLineupRecord;
  for (const levels of [rewards_overview?.[entry.lineup.id] ?? [], formatNextRewards(americanLineup)]) {
    expect(levels[getRewardRank(levels)]).toMatchObject({ eth: 0, reward_cards: [] });
  }
});

test('returns no rewards for lineups without points, regardless of their rank', () => {
  const gameweek = getCurrentGameweek(football, now);
  const entriesWithoutPoints = entriesOf(gameweek, gameweek.start).filter(
    ({ rank, score }) => rank <= 5 && score === 0,
  );
  expect(entriesWithoutPoints.length).toBeGreaterThan(5);
  const { rewards, rewards_overview } = toFootballResults(entriesWithoutPoints, gameweek, gameweek.start);
  expect(rewards).toEqual([]);
  const actual = Object.values(rewards_overview ?? {}).map((levels = []) => levels[getRewardRank(levels)]?.eth);
  expect(new Set(actual)).toEqual(new Set([0]));
});

test('returns the next reward for a lineup with a negative score', () => {
  const gameweek = getCurrentGameweek(Sports.VexaloBaseball, now);
  const last = entriesOf(gameweek, gameweek.start).at(-1)!;
  const [lineup] = toAmericanResults([last], gameweek.start).lineups ?? [];
  expect(lineup?.lineup?.score).toBeLessThan(0);
  expect(lineup?.currentReward?.nextEth).toBeGreaterThan(0);
});

test('adds up at most four gameweeks in long-term leagues', () => {
  const [league] = getLongTermLeagues(now);
  const rankings = league ? getLeagueStandings(league, now) : [];
  expect(league && findLongTermLeague(league.id)).toEqual(league);
  expect(rankings.length).toBeGreaterThan(95);
  expect(
    findBrokenRules(rankings, ({ manager }) => manager.slug, {
      'has the sum of its counted gameweeks': ({ total, scores }) => {
        const counted = scores.flatMap((item) => (item?.isCounted ? item.entry.score : []));
        return counted.length <= 4 && Math.abs(counted.reduce((sum, score) => sum + score, 0) - total) < 0.01;
      },
    }),
  ).toEqual([]);
});

test('finds divisions by id, short id and name', () => {
  const gameweek = getGameweek(football, CURRENT_GAMEWEEK);
  expect(
    findBrokenRules(DIVISIONS, ({ shortId }) => shortId, {
      'is found': (item) =>
        [divisionId(item, gameweek), item.shortId, item.name].every((id) => findDivision(id) === item),
    }),
  ).toEqual([]);
});

test('returns the same price in every format', () => {
  const priceGroup = {
    player: findPlayer(EDGE_CASE_IDS.playerWithKnownFloor),
    scarcity: UppercaseScarcities.Limited,
    season: CardSeasonTypes.All,
  } as const;
  const floor = getFloorPrice(priceGroup, now);
  expect(toCurrencyValues(floor)).toEqual({ eth: 0.0523, eur: 130.75, usd: 151.67, gbp: 112.45 });
  expect(marketPrice(floor)).toEqual({ Price: 0.0523, PriceEur: 130.75, PriceUsd: 151.67, PriceGbp: 112.45 });
  expect(toAveragePrice(floor)).toEqual({
    Average: 0.0523,
    EurAverage: 130.75,
    UsdAverage: 151.67,
    GbpAverage: 112.45,
  });
  expect(toPastValuation(floor)).toEqual({ Valuation: 0.0523, Eur: 130.75, Usd: 151.67, Gbp: 112.45 });
  expect(toPlayerPricesResponse(priceGroup.player, now).floor.ALL?.LIMITED).toEqual(toCurrencyValues(floor));
  expect(toPricesByScarcityAndSeason(priceGroup.player, now).LIMITED?.ALL?.bestMarketPrice).toEqual(
    toCurrencyValues(floor),
  );
});

test('suspends players for red cards only in football', () => {
  const reasons = SPORTS.map((sport) => playersOf(sport).map((player) => availabilityOf(player, 240).motive));
  expect(reasons.map((list) => list.includes('Red card suspension'))).toEqual([true, false, false]);
});

test('gives edge cases their unusual data', () => {
  const player = (role: Role) => toPlayerRecord(findPlayer(EDGE_CASE_IDS[role]), now);
  expect(player('playerWithoutPicture').Avatar).toBe('');
  expect(player('playerWithoutSport').Sport).toBe('');
  expect(player('playerWithoutClub').TeamId).toBe('');
  expect(player('namesake').DisplayName).toBe(player('otherNamesake').DisplayName);
  expect(player('playerWithSingleName')).toMatchObject({ DisplayName: 'Zandoval', MatchName: '' });
  expect(findPlayer(EDGE_CASE_IDS.playerWhoMoved).clubs).toHaveLength(2);
  expect(findPlayer(EDGE_CASE_IDS.playerWithoutCards).hasCards).toBe(false);
  expect(gamesOfPlayer(findPlayer(EDGE_CASE_IDS.playerWithoutNextGame), CURRENT_GAMEWEEK + 1, now)).toEqual([]);
  expect(averagesOf(findPlayer(EDGE_CASE_IDS.playerWithoutFortyGameAverage), 40, now).total).toBe(-1);
  const getPrices = (role: Role) => toPricesByScarcityAndSeason(findPlayer(EDGE_CASE_IDS[role]), now);
  expect([getPrices('playerWithoutPrices'), getPrices('playerWithoutCards')]).toEqual([{}, {}]);
  expect(Object.keys(getPrices('playerWithoutInSeasonPrice').LIMITED ?? {})).toEqual(['ALL', 'CLASSIC']);
  expect(getPrices('playerWithTinyPrice').LIMITED?.ALL?.bestMarketPrice).toMatchObject({ eth: 0, eur: 0.1 });
  expect(getPrices('playerWithHugePrice').UNIQUE?.ALL?.bestMarketPrice?.eth).toBe(1250);
  expect(toTeamRecord(findTeam(EDGE_CASE_IDS.clubWithoutLogo)).PictureUrl).toBe('');
  const card = findCard(EDGE_CASE_IDS.cardWithoutSeason);
  expect([toCardRecord(card, now).Season, card.owner?.slug, offerOf(card, now)?.seller?.slug]).toEqual([
    undefined,
    MAIN_ACCOUNT_SLUG,
    MAIN_ACCOUNT_SLUG,
  ]);
  expect(toPublicManagerProfile(findManager(EDGE_CASE_IDS.managerWithoutPicture)).PictureUrl).toBe('');
});

/**
 * Hashes of the generated data, which must be the same on every machine and in every time zone. If you changed the data
 * on purpose, update the hashes. If you only added something, find out why existing data has changed.
 */
test('generates the same data in every time zone', async () => {
  const script = `console.log(JSON.stringify(require('./server/world/digest.ts').getDigests(${now})))`;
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
