import { getSubstitution } from './substitutions';

test.each([
  ['on, nobody knows when', { wasSubbedOn: true, stats: { mins_played: 20 } }, { kind: 'on', minute: undefined }],
  ['off', { wasSubbedOff: true, stats: { mins_played: 67 } }, { kind: 'off', minute: 67 }],
  [
    'on and off again, hurt',
    { wasSubbedOn: true, wasSubbedOff: true, stats: { mins_played: 20, subbedOnAt: 60, SubReason: 'Injury' } },
    { kind: 'injured', minute: 80 },
  ],
  ['neither', { stats: { mins_played: 90 } }, undefined],
])('%s', (_, player, expected) => expect(getSubstitution(player)).toEqual(expected));
