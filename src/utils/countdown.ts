import { MILLISECONDS_IN_A_SECOND } from '@/constants/time';

/** Pads a number to at least two digits: "05", "123". */
export const twoIntegersNumber = (number: number): string => String(number).padStart(2, '0');

/** Formats a duration as hours, minutes and seconds, such as "51:04:05". Days are converted to hours. */
export const formatCountdown = (milliseconds: number): string => {
  const seconds = Math.floor(milliseconds / MILLISECONDS_IN_A_SECOND);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoIntegersNumber).join(':');
};
