import { Locales } from '@/constants/locales';
import {
  getFullPosition,
  getFullPositionName,
  getPositionName,
  getPositionNameShort,
  getPositionOptionsName,
  getPositionOptionsNameShort,
} from './positionNames';
import { setI18nLanguage } from './translate';

afterEach(() => setI18nLanguage(Locales.enGb));

test.each([
  [getPositionName('Forward'), 'forward'],
  [getPositionName('SP'), 'SP'],
  [getPositionName('PG'), 'PG'],
  [getPositionName(), ''],
  [getPositionNameShort('Goalkeeper'), 'gk'],
  [getPositionOptionsName('all'), 'overall'],
  [getPositionOptionsNameShort('Defender'), 'def'],
  [getFullPositionName(' Substitute'), 'SUB'],
  [getFullPositionName('Left/Centre Attacking Midfielder'), 'CAM'],
  [getFullPositionName('Libero'), 'UNK'],
  [getFullPositionName('', true), 'DNP'],
  [getFullPositionName(''), ''],
  [getFullPositionName('C'), 'C'],
  [getFullPositionName('G-F'), 'G-F'], // has no translation
  [getFullPosition('Defender', 'centreDef', 'Left Defender'), 'Defender · LB'],
  [getFullPosition('Goalkeeper', 'gk', 'Centre Goalkeeper'), 'Goalkeeper'],
  [getFullPosition('Goalkeeper', 'gk', 'Libero'), 'Goalkeeper · GK'],
  [getFullPosition(undefined, 'none', 'Left Defender'), 'LB'],
])('returns the name "%s"', (name, expected) => {
  expect(name).toBe(expected);
});

test('translates positions into the current language', () => {
  setI18nLanguage(Locales.fr);
  expect([getPositionName('Midfielder'), getPositionNameShort('Forward')]).toEqual(['milieu', 'att']);
});
