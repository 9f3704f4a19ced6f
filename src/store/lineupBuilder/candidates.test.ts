import {
  LineupBuilderBasketballSortOrders,
  LineupBuilderSecondaryTabs,
  LineupBuilderSortOrders as Orders,
} from '@/constants/lineupBuilder';
import { LineupBuilderPlayerPositions as Positions } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import type {
  FootballLineupBuilderLineupRecord,
  LineupBuilderCompetitionRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { getPlayerVx5Odd } from '@/utils/odds';
import { getSortedBasketballPlayers, groupCards, type BasketballCandidate } from './americanCandidates';
import { LINEUP_BUILDER_PREFERENCES } from './defaults';
import { sortFootballPlayers } from './footballCandidates';

const createCandidate = (id: string, fields: Partial<FootballCandidateRecord> = {}, name = id, Power = '1') =>
  ({
    card: { TokenId: id, Scarcity: UppercaseScarcities.Limited, Position: 'Defender', Power },
    player: { PlayerId: id, MatchName: name },
    player_team: { TeamId: '' },
    next_game: { GameId: '' },
    cost: 0,
    ...fields,
  }) as FootballCandidateRecord;

const createLineupCard = (id: string, position: Positions, cost: number) => {
  const { card, player } = createCandidate(id);
  return { card, player, cost, lineup_position: position };
};
const lineup = {
  cards: [
    createLineupCard('goalkeeper', Positions.Goalkeeper, 30),
    createLineupCard('defender', Positions.Defender, 25),
    null,
    createLineupCard('midfielder', Positions.Midfielder, 20),
  ],
} as FootballLineupBuilderLineupRecord;
const cappedCompetition: LineupBuilderCompetitionRecord = {
  id: 'cap',
  rules: { isCapped: true, cappedLimit: 120, withCardPower: true },
};

type CandidateListOptions = Partial<Parameters<typeof sortFootballPlayers>[1]>;
const getListedIds = (candidates: FootballCandidateRecord[], options: CandidateListOptions = {}) =>
  sortFootballPlayers(candidates, {
    scores: null,
    odds: {},
    position: Positions.Defender,
    sortOrder: Orders.Score_DESC,
    secondaryTab: LineupBuilderSecondaryTabs.L15,
    preferences: LINEUP_BUILDER_PREFERENCES,
    search: '',
    ...options,
  }).map(({ card }) => card.TokenId);

const createScores = (average: number) => ({
  Defender: { all: { all: { all: { l5: { average, gamesPlayed: 5 } } } } },
});

test.each<[string, FootballCandidateRecord[], CandidateListOptions, string[]]>([
  [
    'with the best rank first',
    [
      createCandidate('b', { pick_score_rank: 2 }),
      createCandidate('none'),
      createCandidate('a', { pick_score_rank: 1 }),
    ],
    {},
    ['a', 'b', 'none'],
  ],
  [
    'sorted by average times the card’s power, using the candidate’s own average if there are no detailed scores',
    [createCandidate('shown', { last_5: 52 }), createCandidate('detailed', { last_5: 10 }, 'x', '1.1')],
    {
      sortOrder: Orders.L5_DESC,
      scores: { detailed: createScores(50) },
      competition: cappedCompetition,
      preferences: { ...LINEUP_BUILDER_PREFERENCES, powerAdjusted: true },
    },
    ['detailed', 'shown'],
  ],
  [
    'sorted by last name, ignoring accents',
    [createCandidate('z', {}, 'A. Zola'), createCandidate('e', {}, 'M. Élan'), createCandidate('f', {}, 'B. Faro')],
    { sortOrder: Orders.Name_ASC },
    ['e', 'f', 'z'],
  ],
  [
    'whose name matches the search, ignoring accents',
    [createCandidate('a', {}, 'J. Sørensén'), createCandidate('b')],
    { search: 'SORENSE' },
    ['a'],
  ],
  [
    'within the remaining budget, not counting the card that would be replaced',
    [createCandidate('cheap', { cost: 70 }), createCandidate('expensive', { cost: 71 })],
    {
      lineup,
      competition: cappedCompetition,
      preferences: { ...LINEUP_BUILDER_PREFERENCES, affordablePlayerOnly: true },
    },
    ['cheap'],
  ],
  [
    'for the extra position, without those already in the lineup',
    [createCandidate('midfielder'), createCandidate('free')],
    { lineup, position: Positions.Extra },
    ['free'],
  ],
])('lists football candidates %s', (_, candidates, options, expected) => {
  expect(getListedIds(candidates, options)).toEqual(expected);
});

const createBasketballCandidate = (id: string, Power: string, lineupId?: string): BasketballCandidate =>
  ({
    card: { TokenId: id, PlayerId: 'p1', Scarcity: UppercaseScarcities.Limited, Power },
    average: { AverageNoDnp: Number(Power) },
    ...(lineupId && { lineup: { id: lineupId } }),
  }) as BasketballCandidateRecord;

test('merges copies of a card into one row with the strongest one, unless they are in another lineup', () => {
  const copies = [
    createBasketballCandidate('1', '1'),
    createBasketballCandidate('2', '1.2'),
    createBasketballCandidate('3', '1.2'),
    createBasketballCandidate('4', '1.5', 'other'),
  ];
  const rows = groupCards(copies, { id: 'this' });
  expect(rows.map(({ card, duplicates }) => [card.TokenId, duplicates])).toEqual([
    ['2', 3],
    ['4', undefined],
  ]);
  const { BestProjDesc, L10Desc } = LineupBuilderBasketballSortOrders;
  expect(getSortedBasketballPlayers(copies, L10Desc).map(({ card }) => card.TokenId)).toEqual(['4', '2', '3', '1']);
  expect(getSortedBasketballPlayers(copies, 'unknown' as typeof L10Desc)).toEqual(copies);
  const [weak, strong] = [
    { ...copies[0]!, bestProjection: 50 },
    { ...copies[1]!, bestProjection: 45 },
  ];
  expect(getSortedBasketballPlayers([strong, weak], BestProjDesc, false)).toEqual([weak, strong]);
  expect(getSortedBasketballPlayers([weak, strong], BestProjDesc, true)).toEqual([strong, weak]);
});

test.each([
  ['gk', true, 25],
  ['rightDefMid', true, 50],
  ['centreFwd', true, 20],
  ['Goalkeeper', true, 0],
  ['gk', false, 0],
])('calculates the odds for position %s (at home: %s) as %s percent', (position, isHome, percentage) => {
  const createMarket = (home: number, away: number) => ({ home, away });
  const odds = {
    away_goals500: createMarket(9, 4),
    away_goals2500: createMarket(2, 9),
    home_goals2500: createMarket(5, 9),
  };
  expect(getPlayerVx5Odd({ gameId: '', gameweekId: '', ...odds }, position, isHome)).toBe(percentage);
});

test('uses the odds of the team that a player plays for, whether club or national team', () => {
  const [likelyOdds, unlikelyOdds] = [2, 10].map((away) => ({ home: 1, away }));
  const odds = { game: { gameId: 'game', gameweekId: '', away_goals500: likelyOdds, home_goals500: unlikelyOdds } };
  const createCandidateAgainst = (opponent: string, club = 'club') =>
    createCandidate(`${club} against ${opponent}`, {
      player_team: { TeamId: club },
      opposing_team: { TeamId: opponent },
      next_game: { GameId: 'game', HomeTeamId: 'hosts' } as FootballCandidateRecord['next_game'],
      positions_adjusted: [{ Position: 'gk' }],
    });
  const sortByOdds = (...players: FootballCandidateRecord[]) =>
    getListedIds(players, { odds, sortOrder: Orders.Odd_DESC });
  expect(sortByOdds(createCandidateAgainst('hosts'), createCandidateAgainst('guests'))).toEqual([
    'club against guests',
    'club against hosts',
  ]);
  // If the response doesn't include the opponent, the player's club determines whether the game is at home.
  expect(sortByOdds(createCandidateAgainst('', 'guests'), createCandidateAgainst('', 'hosts'))).toEqual([
    'hosts against ',
    'guests against ',
  ]);
});
