import { MILLISECONDS_IN_A_SECOND } from '@/constants/time';

/** "05", "123" */
export const twoIntegersNumber = (number: number): string => String(number).padStart(2, '0');

/** Hours, minutes and seconds, as "51:04:05". Days count as hours. */
export const writeCountdown = (milliseconds: number): string => {
  const seconds = Math.floor(milliseconds / MILLISECONDS_IN_A_SECOND);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoIntegersNumber).join(':');
};
