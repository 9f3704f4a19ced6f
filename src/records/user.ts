import type { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';

/** How a manager appears to others. */
export interface ManagerEntry {
  Nickname: string;
  /** Empty for a manager without a picture. */
  PictureUrl: string;
  /** When he joined. */
  CreationDate: string;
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
