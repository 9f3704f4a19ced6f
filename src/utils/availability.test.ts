import type { Availability } from '@/records/players';
import { getAvailabilityIcon, getAvailabilityWord } from './availability';

test.each([
  ['Available', 50, 'Alright', 'available'],
  ['Injury', 99, 'Questionable', 'injury'],
  ['Injury', 100, 'Unavailable', 'injury'],
  ['Suspension', undefined, 'Unavailable', 'suspension'],
  ['Game-time decision', 100, 'Questionable', 'unknown'],
  ['Unknown', 50, 'UnknownStatus', 'unknown'],
  ['', undefined, 'UnknownStatus', 'unknown'],
  ['On holiday', undefined, null, 'unknown'],
])('%s with a reliability of %s', (status, reliabilityScore, icon, word) => {
  const availability = { status, reliabilityScore } as Availability;
  expect([getAvailabilityIcon(availability), getAvailabilityWord(availability)]).toEqual([icon, word]);
});
