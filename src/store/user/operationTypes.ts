import { createAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PriceInfo } from '@/records/prices';
import { operationType } from '@/store/operation';

export const verifyEmailAddress = operationType<{ email: string }, { email: string }>('user/verifyEmail');
export const passwordReset = operationType<void, { username: string }>('auth/resetPassword');

/** For preferences that start from the manager's own: they take these where nothing has been chosen yet. */
export const profileLoaded = createAction<{
  mainCurrency: Currencies;
  /** What prices are converted by, once it is known. */
  priceInfo: PriceInfo | null;
  scarcity: TradableUppercaseScarcities;
}>('user/profileLoaded');
