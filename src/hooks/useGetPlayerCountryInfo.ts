import { getNationalTeamPictureUrl } from '@/api/getNationalTeamPictureUrl';
import { CONTINENTS, COUNTRY_NAMES, HOME_NATIONS } from '@/constants/countries';
import { Locales } from '@/constants/locales';
import { config } from '@/platform/config';
import { useLocale } from './useLocale';

/**
 * Returns a country's name and flag. For a continent or a missing code, the name is empty and the flag shows the world.
 */
export const useGetPlayerCountryInfo = (code?: string) => {
  const locale = useLocale();
  if (!code || CONTINENTS.includes(code)) {
    return { countryLabel: '', countryFlag: `${config.gameAssetsUrl()}flags-iso/flat/64/world.png` };
  }
  const [englishName = '', frenchName = ''] = COUNTRY_NAMES[code.toUpperCase()] ?? [];
  return {
    countryLabel: HOME_NATIONS[code]?.name ?? (locale === Locales.fr ? frenchName : englishName),
    countryFlag: getNationalTeamPictureUrl(code),
  };
};
