import { HOME_NATIONS } from '@/constants/countries';
import { config } from '@/platform/config';

/** A round flag; empty for an empty country code. */
export const getNationalTeamPictureUrl = (countryCode: string) =>
  countryCode &&
  `${config.gameSite()}/img/flags/flags-iso/round/64/${HOME_NATIONS[countryCode]?.flag ?? countryCode.toUpperCase()}.png`;
