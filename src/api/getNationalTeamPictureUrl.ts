import { HOME_NATIONS } from '@/constants/countries';
import { config } from '@/platform/config';

/** Returns the URL of a round flag, or an empty string for an empty country code. */
export const getNationalTeamPictureUrl = (countryCode: string) =>
  countryCode &&
  `${config.gameSiteUrl()}/img/flags/flags-iso/round/64/${HOME_NATIONS[countryCode]?.flag ?? countryCode.toUpperCase()}.png`;
