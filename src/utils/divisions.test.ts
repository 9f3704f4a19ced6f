import { getPromotionOrRelegation } from './divisions';

const divisionLimits = { last_rank_promoted: 5, first_rank_relegated: 20, first_rank_relegated_score: 31.5 };

test.each([
  ['promotes the last promoted rank', 5, divisionLimits, 'promotion'],
  ['returns undefined for the rank after the last promoted one', 6, divisionLimits, undefined],
  ['returns undefined for the rank before the first relegated one', 19, divisionLimits, undefined],
  ['relegates the first relegated rank', 20, divisionLimits, 'relegation'],
  [
    'relegates nobody if the relegation score is 0',
    21,
    { ...divisionLimits, first_rank_relegated_score: 0 },
    undefined,
  ],
  ['promotes nobody if the response has no ranks', 1, {}, undefined],
  ['returns undefined for competitions without divisions', 1, null, undefined],
])('%s', (_, rank, divisionChange, move) => expect(getPromotionOrRelegation(divisionChange, rank)).toBe(move));
