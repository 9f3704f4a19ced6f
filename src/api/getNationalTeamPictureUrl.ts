import { config } from '@/platform/config';

/** Countries that play for themselves, though their codes name a part of another one. */
const PARTS: Record<string, string> = {
  'gb-eng': '_england',
  'gb-wls': '_wales',
  'gb-sct': '_scotland',
  'gb-nir': '_northern_ireland',
};

/** A round flag; empty for an empty country code. */
export const getNationalTeamPictureUrl = (countryCode: string) =>
  countryCode &&
  `${config.gameSite()}/img/flags/flags-iso/round/64/${PARTS[countryCode] ?? countryCode.toUpperCase()}.png`;
