import type { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { DealerRecord } from './cards';

/** How a manager appears to others. */
export interface ManagerEntry {
  Nickname: string;
  /** Empty for a manager without a picture. */
  PictureUrl: string;
  /** When he joined. */
  CreationDate: string;
}

export interface ManagerInfoAnswer {
  manager?: ManagerEntry & Pick<DealerRecord, 'TeamName' | 'VexaloAddress'>;
}

/** The profile of whoever is signed in. */
export interface UserProfileRecord {
  user: {
    Email?: string;
    /** Empty when no language is saved. */
    Lang: Locales | '';
    /** The second currency; empty for none. */
    MobileFiat?: Currencies | '';
    MobileScarcity?: TradableUppercaseScarcities | '';
    TermsAccepted: boolean;
  };
  vexaloUser?: ManagerEntry & { VexaloId: string; Slug: string };
  currency: Currencies;
}

/** The sign-in, as the API hands it out. */
export interface SessionTokensRecord {
  accessToken: string;
  refreshToken: string;
}
export interface SignInAnswer extends SessionTokensRecord {
  /** Missing or empty for an account that is not linked to the outside game. */
  vexaloSlug?: string;
}
