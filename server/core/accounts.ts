import { Currencies } from '@/constants/currencies';
import { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import { findManager, MAIN_ACCOUNT_SLUG } from '../world/managers';

/**
 * A user's account. Changes are kept in these fields or in the account's `saved` data until the server stops or is
 * reset.
 */
export interface Account {
  login: string;
  /** The manager that the account plays as. Missing if the account isn't linked to Vexalo. */
  managerSlug?: string;
  email: string;
  /** Empty until the app saves a language. */
  locale: Locales | '';
  currency: Currencies;
  secondCurrency: Currencies | '';
  scarcity: TradableUppercaseScarcities;
  termsAccepted: boolean;
  locked: boolean;
}

/** Returns the manager that the account plays as, or `undefined` if it isn't linked to Vexalo. */
export const managerOf = ({ managerSlug }: Account) => (managerSlug ? findManager(managerSlug) : undefined);

const createAccount = (login: string, overrides: Partial<Account> = {}): Account => ({
  login,
  email: `${login}@quillbit.example`,
  locale: Locales.enGb,
  currency: Currencies.eth,
  secondCurrency: Currencies.eur,
  scarcity: TradableUppercaseScarcities.Limited,
  termsAccepted: true,
  locked: false,
  ...overrides,
});

export const createAccounts = () => [
  createAccount('marie', { managerSlug: MAIN_ACCOUNT_SLUG, locale: '' }),
  createAccount('noah', {
    managerSlug: 'noah-tressigny',
    locale: Locales.fr,
    currency: Currencies.gbp,
    secondCurrency: Currencies.eth,
    scarcity: TradableUppercaseScarcities.Rare,
  }),
  createAccount('nina', { managerSlug: 'nina-valcroze', email: '', secondCurrency: '' }),
  createAccount('tom', { managerSlug: 'tom-ashgrave', email: '', termsAccepted: false }),
  createAccount('lea'),
  createAccount('locked', { locked: true }),
];
