import { getNationalTeamPictureUrl } from './getNationalTeamPictureUrl';

test.each([
  ['br', '/BR.png'],
  ['gb-eng', '/_england.png'],
  ['', ''],
])('the flag URL of %p ends in %p', (code, ending) => {
  process.env.EXPO_PUBLIC_GAME_URL = 'https://game.example';
  expect(getNationalTeamPictureUrl(code)).toBe(ending && `https://game.example/img/flags/flags-iso/round/64${ending}`);
});
