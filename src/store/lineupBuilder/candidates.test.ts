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

const candidate = (id: string, fields: Partial<FootballCandidateRecord> = {}, name = id, Power = '1') =>
  ({
    card: { TokenId: id, Scarcity: UppercaseScarcities.Limited, Position: 'Defender', Power },
    player: { PlayerId: id, MatchName: name },
    player_team: { TeamId: '' },
    next_game: { GameId: '' },
    cost: 0,
    ...fields,
  }) as FootballCandidateRecord;

const placed = (id: string, position: Positions, cost: number) => {
  const { card, player } = candidate(id);
  return { card, player, cost, lineup_position: position };
};
const lineup = {
  cards: [
    placed('goalkeeper', Positions.Goalkeeper, 30),
    placed('defender', Positions.Defender, 25),
    null,
    placed('midfielder', Positions.Midfielder, 20),
  ],
} as FootballLineupBuilderLineupRecord;
const capped: LineupBuilderCompetitionRecord = {
  id: 'cap',
  rules: { isCapped: true, cappedLimit: 120, withCardPower: true },
};

type Wanted = Partial<Parameters<typeof sortFootballPlayers>[1]>;
const shown = (candidates: FootballCandidateRecord[], wanted: Wanted = {}) =>
  sortFootballPlayers(candidates, {
    scores: null,
    odds: {},
    position: Positions.Defender,
    sortOrder: Orders.Score_DESC,
    secondaryTab: LineupBuilderSecondaryTabs.L15,
    preferences: LINEUP_BUILDER_PREFERENCES,
    search: '',
    ...wanted,
  }).map(({ card }) => card.TokenId);

const form = (average: number) => ({ Defender: { all: { all: { all: { l5: { average, gamesPlayed: 5 } } } } } });

test.each<[string, FootballCandidateRecord[], Wanted, string[]]>([
  [
    'the best rank first',
    [candidate('b', { pick_score_rank: 2 }), candidate('none'), candidate('a', { pick_score_rank: 1 })],
    {},
    ['a', 'b', 'none'],
  ],
  [
    'by the average that a row shows where there is no other, times the power of the card',
    [candidate('shown', { last_5: 52 }), candidate('detailed', { last_5: 10 }, 'x', '1.1')],
    {
      sortOrder: Orders.L5_DESC,
      scores: { detailed: form(50) },
      competition: capped,
      preferences: { ...LINEUP_BUILDER_PREFERENCES, powerAdjusted: true },
    },
    ['detailed', 'shown'],
  ],
  [
    'by the last name, with accents where they belong',
    [candidate('z', {}, 'A. Zola'), candidate('e', {}, 'M. Élan'), candidate('f', {}, 'B. Faro')],
    { sortOrder: Orders.Name_ASC },
    ['e', 'f', 'z'],
  ],
  [
    'whose name fits, accents or not',
    [candidate('a', {}, 'J. Sørensén'), candidate('b')],
    { search: 'SORENSE' },
    ['a'],
  ],
  [
    'whom the rest of the cap allows, the card that would go not counted',
    [candidate('cheap', { cost: 70 }), candidate('dear', { cost: 71 })],
    { lineup, competition: capped, preferences: { ...LINEUP_BUILDER_PREFERENCES, affordablePlayerOnly: true } },
    ['cheap'],
  ],
  [
    'for the extra slot nobody who stands elsewhere in the lineup',
    [candidate('midfielder'), candidate('free')],
    { lineup, position: Positions.Extra },
    ['free'],
  ],
])('the football list shows %s', (_, candidates, wanted, expected) => {
  expect(shown(candidates, wanted)).toEqual(expected);
});

const basketball = (id: string, Power: string, lineupId?: string): BasketballCandidate =>
  ({
    card: { TokenId: id, PlayerId: 'p1', Scarcity: UppercaseScarcities.Limited, Power },
    average: { AverageNoDnp: Number(Power) },
    ...(lineupId && { lineup: { id: lineupId } }),
  }) as BasketballCandidateRecord;

test('copies of a card are one row, that of the strongest; one that plays elsewhere stays apart', () => {
  const copies = [
    basketball('1', '1'),
    basketball('2', '1.2'),
    basketball('3', '1.2'),
    basketball('4', '1.5', 'other'),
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
])('what counts for %s (at home: %s) has a chance of %s per cent', (position, isHome, chance) => {
  const market = (home: number, away: number) => ({ home, away });
  const odds = { away_goals500: market(9, 4), away_goals2500: market(2, 9), home_goals2500: market(5, 9) };
  expect(getPlayerVx5Odd({ gameId: '', gameweekId: '', ...odds }, position, isHome)).toBe(chance);
});

test('a player has the odds of the side that he plays for, be it his club or his country', () => {
  const [likely, unlikely] = [2, 10].map((away) => ({ home: 1, away }));
  const odds = { game: { gameId: 'game', gameweekId: '', away_goals500: likely, home_goals500: unlikely } };
  const against = (opponent: string, club = 'club') =>
    candidate(`${club} against ${opponent}`, {
      player_team: { TeamId: club },
      opposing_team: { TeamId: opponent },
      next_game: { GameId: 'game', HomeTeamId: 'hosts' } as FootballCandidateRecord['next_game'],
      positions_adjusted: [{ Position: 'gk' }],
    });
  const sorted = (...players: FootballCandidateRecord[]) => shown(players, { odds, sortOrder: Orders.Odd_DESC });
  expect(sorted(against('hosts'), against('guests'))).toEqual(['club against guests', 'club against hosts']);
  // An answer may lack the opponent.
  expect(sorted(against('', 'guests'), against('', 'hosts'))).toEqual(['hosts against ', 'guests against ']);
});
