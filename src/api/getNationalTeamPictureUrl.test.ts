import { getNationalTeamPictureUrl } from './getNationalTeamPictureUrl';

test.each([
  ['br', '/BR.png'],
  ['gb-eng', '/_england.png'],
  ['', ''],
])('the flag of %p ends in %p', (code, end) => {
  process.env.EXPO_PUBLIC_GAME_URL = 'https://game.example';
  expect(getNationalTeamPictureUrl(code)).toBe(end && `https://game.example/img/flags/flags-iso/round/64${end}`);
});
