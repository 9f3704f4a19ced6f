import { getDivisionMove } from './divisions';

const change = { last_rank_promoted: 5, first_rank_relegated: 20, first_rank_relegated_score: 31.5 };

test.each([
  ['the last one promoted', 5, change, 'promotion'],
  ['one below it', 6, change, undefined],
  ['one above the first one relegated', 19, change, undefined],
  ['the first one relegated', 20, change, 'relegation'],
  ['the same where nobody is relegated', 21, { ...change, first_rank_relegated_score: 0 }, undefined],
  ['the first one where nobody is promoted', 1, {}, undefined],
  ['one outside all divisions', 1, null, undefined],
])('%s', (_, rank, divisionChange, move) => expect(getDivisionMove(divisionChange, rank)).toBe(move));
