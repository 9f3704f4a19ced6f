import { getLastSubstitution } from './substitutions';

test.each([
  ['on, at an unknown minute', { wasSubbedOn: true, stats: { mins_played: 20 } }, { kind: 'on', minute: undefined }],
  ['off', { wasSubbedOff: true, stats: { mins_played: 67 } }, { kind: 'off', minute: 67 }],
  [
    'on, then off because of an injury',
    { wasSubbedOn: true, wasSubbedOff: true, stats: { mins_played: 20, subbedOnAt: 60, SubReason: 'Injury' } },
    { kind: 'injured', minute: 80 },
  ],
  ['not substituted', { stats: { mins_played: 90 } }, undefined],
])("returns a player's last substitution: %s", (_, player, expected) =>
  expect(getLastSubstitution(player)).toEqual(expected),
);
