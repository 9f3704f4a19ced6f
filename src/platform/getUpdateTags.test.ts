import { getUpdateTags } from './getUpdateTags';

const getTags = (update: object) =>
  getUpdateTags({ updateId: 'u1', isEmbeddedLaunch: false, manifest: {}, ...update }, 'https://builds.example/');

test.each([
  [
    'an over-the-air update',
    { manifest: { metadata: { updateGroup: 'g1' }, extra: { expoClient: { owner: 'qb', slug: 'app' } } } },
    'https://builds.example/accounts/qb/projects/app/updates/g1',
  ],
  [
    'an update without an owner',
    { manifest: { metadata: { updateGroup: 'g1' } } },
    'https://builds.example/accounts/[account]/projects/[project]/updates/g1',
  ],
  ['the version built into the app', { isEmbeddedLaunch: true }, 'not applicable for embedded updates'],
  ['an update without a group', {}, undefined],
])('%s has the right debug URL', (_, update, expectedUrl) => {
  expect(getTags(update)['expo-update-debug-url']).toBe(expectedUrl);
});
