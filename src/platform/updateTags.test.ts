import { updateTags } from './updateTags';

const of = (update: object) =>
  updateTags({ updateId: 'u1', isEmbeddedLaunch: false, manifest: {}, ...update }, 'https://builds.example/');

test.each([
  [
    'an update over the air',
    { manifest: { metadata: { updateGroup: 'g1' }, extra: { expoClient: { owner: 'qb', slug: 'app' } } } },
    'https://builds.example/accounts/qb/projects/app/updates/g1',
  ],
  [
    'one without an owner',
    { manifest: { metadata: { updateGroup: 'g1' } } },
    'https://builds.example/accounts/[account]/projects/[project]/updates/g1',
  ],
  ['the code built into the app', { isEmbeddedLaunch: true }, 'not applicable for embedded updates'],
  ['an update without a group', {}, undefined],
])('%s is found under its address', (_, update, address) => {
  expect(of(update)['expo-update-debug-url']).toBe(address);
});
