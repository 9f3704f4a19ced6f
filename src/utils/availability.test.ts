import type { PlayerAvailabilityRecord } from '@/records/players';
import { getAvailabilityIcon, getAvailabilityTranslationKey } from './availability';

test.each([
  ['Available', 50, 'Alright', 'available'],
  ['Injury', 99, 'Questionable', 'injury'],
  ['Injury', 100, 'Unavailable', 'injury'],
  ['Suspension', undefined, 'Unavailable', 'suspension'],
  ['Game-time decision', 100, 'Questionable', 'unknown'],
  ['Unknown', 50, 'UnknownStatus', 'unknown'],
  ['', undefined, 'UnknownStatus', 'unknown'],
  ['On holiday', undefined, null, 'unknown'],
])(
  'returns the icon and the translation key for %s with a reliability of %s',
  (status, reliabilityScore, icon, key) => {
    const availability = { status, reliabilityScore } as PlayerAvailabilityRecord;
    expect([getAvailabilityIcon(availability), getAvailabilityTranslationKey(availability)]).toEqual([icon, key]);
  },
);
