import { DateLocales, Locales } from '@/constants/locales';
import { Rarities, TradableUppercaseScarcities } from '@/constants/scarcities';
import type { RootState } from '@/store/store';

/** Whether the user is signed in, even if the device is offline. */
export const selectIsConnected = (state: RootState) => state.user.isConnected;
export const selectAreTermsAccepted = (state: RootState) => state.user.termsAccepted;
export const selectVexaloId = (state: RootState) => state.user.vexaloId;
export const selectVexaloSlug = (state: RootState) => state.user.vexaloSlug;
export const selectUserManager = (state: RootState) => state.user.manager;
export const selectUserNickname = (state: RootState) => state.user.manager?.Nickname ?? '';
export const selectUserPictureUrl = (state: RootState) => state.user.manager?.PictureUrl ?? '';
export const selectUserEmailAddress = (state: RootState) => state.user.emailAddress;
export const selectDeleteAccountError = (state: RootState) => state.user.deleteAccountError;
export const selectMainCurrency = (state: RootState) => state.user.mainCurrency;
export const selectSecondaryCurrency = (state: RootState) => state.user.secondaryCurrency;
export const selectFavoriteScarcity = (state: RootState) => state.user.scarcity;

const RARITY_BY_SCARCITY: Partial<Record<TradableUppercaseScarcities, Rarities>> = {
  [TradableUppercaseScarcities.Limited]: Rarities.Limited,
  [TradableUppercaseScarcities.Rare]: Rarities.Rare,
  [TradableUppercaseScarcities.SuperRare]: Rarities.SuperRare,
  [TradableUppercaseScarcities.Unique]: Rarities.Unique,
};
export const selectFavoriteRarity = (state: RootState): Rarities =>
  RARITY_BY_SCARCITY[selectFavoriteScarcity(state)] ?? Rarities.Common;

export const selectLocale = (state: RootState): Locales => state.user.locale || Locales.enGb;

const DATE_LOCALE_BY_LOCALE = {
  [Locales.enGb]: DateLocales.enGb,
  [Locales.enUs]: DateLocales.enUs,
  [Locales.fr]: DateLocales.fr,
};
/** The user's language as a key of `dateLocales`. */
export const selectDateLocaleKey = (state: RootState): DateLocales => DATE_LOCALE_BY_LOCALE[selectLocale(state)];
