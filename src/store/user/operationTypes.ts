import { createAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { EthExchangeRates } from '@/records/prices';
import { createOperationType } from '@/store/createOperation';

export const verifyEmailAddress = createOperationType<{ email: string }, { email: string }>('user/verifyEmail');
export const resetPassword = createOperationType<void, { username: string }>('auth/resetPassword');

/**
 * Dispatched when the user's profile has loaded or its main currency has changed. Updates the preferences that depend
 * on the profile.
 */
export const profileLoaded = createAction<{
  mainCurrency: Currencies;
  /** Exchange rates, or `null` until they have loaded. */
  priceInfo: EthExchangeRates | null;
  scarcity: TradableUppercaseScarcities;
}>('user/profileLoaded');
