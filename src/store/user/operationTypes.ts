import { createAction } from '@reduxjs/toolkit';
import type { Currencies } from '@/constants/currencies';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PriceInfo } from '@/records/prices';
import { createOperationType } from '@/store/createOperation';

export const verifyEmailAddress = createOperationType<{ email: string }, { email: string }>('user/verifyEmail');
export const resetPassword = createOperationType<void, { username: string }>('auth/resetPassword');

/**
 * Dispatched when the user's profile has loaded. Supplies the defaults of preferences that the user hasn't changed yet.
 */
export const profileLoaded = createAction<{
  mainCurrency: Currencies;
  /** Exchange rates, or `null` until they have loaded. */
  priceInfo: PriceInfo | null;
  scarcity: TradableUppercaseScarcities;
}>('user/profileLoaded');
