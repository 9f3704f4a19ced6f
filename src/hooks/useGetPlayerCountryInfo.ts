import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { CONTINENTS, COUNTRIES, HOME_NATIONS } from '@/constants/countries';
import { Locales } from '@/constants/locales';
import { config } from '@/platform/config';
import { useLocale } from './useLocale';

/** A country's name and flag. Without a country, and for a continent, there is no name and the flag is the world's. */
export const useGetPlayerCountryInfo = (code?: string) => {
  const locale = useLocale();
  if (!code || CONTINENTS.includes(code)) {
    return { countryLabel: '', countryFlag: `${config.gameAssetsUrl()}flags-iso/flat/64/world.png` };
  }
  const [english = '', french = ''] = COUNTRIES[code.toUpperCase()] ?? [];
  return {
    countryLabel: HOME_NATIONS[code]?.name ?? (locale === Locales.fr ? french : english),
    countryFlag: getNationalTeamPictureUrl(code),
  };
};
