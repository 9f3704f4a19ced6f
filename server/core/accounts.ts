import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { findManager, MAIN } from '../world/managers';

/** Who can sign in. What an account changes lies here or in its `saved` data until the server stops or is reset. */
export interface Account {
  login: string;
  /** The manager that it plays as; none for an account that is not linked to the outside game. */
  managerSlug?: string;
  email: string;
  /** Empty until a language is saved. */
  locale: Locales | '';
  currency: Currencies;
  secondCurrency: Currencies | '';
  scarcity: TradableUppercaseScarcities;
  termsAccepted: boolean;
  locked: boolean;
}

/** Nobody for an account that is not linked. */
export const managerOf = ({ managerSlug }: Account) => (managerSlug ? findManager(managerSlug) : undefined);

const account = (login: string, rest: Partial<Account> = {}): Account => ({
  login,
  email: `${login}@quillbit.example`,
  locale: Locales.enGb,
  currency: Currencies.eth,
  secondCurrency: Currencies.eur,
  scarcity: TradableUppercaseScarcities.Limited,
  termsAccepted: true,
  locked: false,
  ...rest,
});

export const createAccounts = () => [
  account('marie', { managerSlug: MAIN, locale: '' }),
  account('noah', {
    managerSlug: 'noah-tressigny',
    locale: Locales.fr,
    currency: Currencies.gbp,
    secondCurrency: Currencies.eth,
    scarcity: TradableUppercaseScarcities.Rare,
  }),
  account('nina', { managerSlug: 'nina-valcroze', email: '', secondCurrency: '' }),
  account('tom', { managerSlug: 'tom-ashgrave', email: '', termsAccepted: false }),
  account('lea'),
  account('locked', { locked: true }),
];
