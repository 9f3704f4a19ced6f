import type { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { TraderRecord } from './cards';

export interface PublicManagerProfile {
  Nickname: string;
  /** Empty if the manager has no picture. */
  PictureUrl: string;
  /** When the manager joined. */
  CreationDate: string;
}

export interface ManagerInfoResponse {
  manager?: PublicManagerProfile & Pick<TraderRecord, 'TeamName' | 'VexaloAddress'>;
}

/** The signed-in user's profile. */
export interface UserProfileRecord {
  user: {
    Email?: string;
    /** Empty if no language is saved. */
    Lang: Locales | '';
    /** Secondary currency. Empty if there is none. */
    MobileFiat?: Currencies | '';
    MobileScarcity?: TradableUppercaseScarcities | '';
    TermsAccepted: boolean;
  };
  vexaloUser?: PublicManagerProfile & { VexaloId: string; Slug: string };
  currency: Currencies;
}

export interface SessionTokensRecord {
  accessToken: string;
  refreshToken: string;
}
export interface SignInResponse extends SessionTokensRecord {
  /** Missing or empty if the account isn't linked to Vexalo. */
  vexaloSlug?: string;
}
