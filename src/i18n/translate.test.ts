import { Locales } from '@/constants/locales';
import { translate } from './translate';

test.each([
  ['games.gamesCount', 0, 'no game'],
  ['games.gamesCount', 1, '1 game'],
  ['games.gamesCount', 5, '5 games'],
  ['card.card', 0, 'cards'],
  ['playerStatsModal.baseballDetailedStats.InningsPitched', 1.5, 'Innings Pitched (IP)'],
] as const)('%s with %s reads "%s"', (key, count, text) => {
  expect(translate(key, { count })).toBe(text);
});

test('a text that a language lacks is British English; an empty one is a text', () => {
  expect(translate('scarcities.LIMITED', {}, Locales.fr)).toBe('limited');
  expect(translate('gwCenter.lineups.rewards.from')).toBe('');
});
