import { getRankAndPointsColors, getRankColorRef, getRankColorRefForUsSports } from './rankColors';

const REWARDED = 'qualityScaleVeryGoodOnSurfaceContainer';
const places = { PlaceThreshold1: 100, PlaceThreshold2: 10 };

test.each([
  [{ ...places, RewardType: 'ranking' }, 100, REWARDED],
  [{ ...places, RewardType: 'ranking' }, 101, 'onSurfaceVariant'],
  [{ ...places, RewardType: 'top_and_score' }, 10, REWARDED],
  [{ ...places, RewardType: 'top' }, 1, 'onSurfaceVariant'], // its `Top` counts
  [{ ...places, RewardType: 'lottery' }, 1, 'onSurface'],
  [{ ...places, PlaceThreshold2: null, RewardType: 'ranking' }, 1, 'onSurface'],
  [undefined, 1, 'onSurface'],
])('%j gives rank %s the colour %s', (division, Rank, rankColorRef) => {
  expect(getRankAndPointsColors(division, { Rank, Top: 500 })).toEqual({ rankColorRef });
});

test('elsewhere one known place is enough, and a card in other sports', () => {
  const division = { PlaceThreshold1: 1000, PlaceThreshold2: null };
  expect([1000, 1001].map((rank) => getRankColorRef(division, rank))).toEqual([REWARDED, 'onSurfaceVariant']);
  expect(getRankColorRef(null, 1)).toBe('onSurface');
  expect(['limited', '', null].map((scarcity) => getRankColorRefForUsSports({ scarcity }))).toEqual([
    REWARDED,
    'onSurfaceVariant',
    'onSurfaceVariant',
  ]);
});
