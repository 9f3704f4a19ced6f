import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { PublicManagerProfile } from '@/records/user';
import { createFieldSetter } from '@/store/createFieldSetter';
import { getPlayersForPlayerFinder } from '@/store/scouting/operationTypes';
import { registerUserChanges } from '@/store/userChanges';
import { verifyEmailAddress } from './operationTypes';

const initialState = {
  isConnected: false,
  username: '',
  emailAddress: '',
  vexaloId: '',
  /** Identifies the user in requests. */
  vexaloSlug: '',
  manager: null as PublicManagerProfile | null,
  lastManagerUpdateTime: '',
  /** Empty until the language of the device or account is known. */
  locale: '' as Locales | '',
  mainCurrency: Currencies.eth as Currencies,
  secondaryCurrency: null as Currencies | null,
  /** The user's favorite scarcity. */
  scarcity: TradableUppercaseScarcities.Limited as TradableUppercaseScarcities,
  /** While `false`, a signed-in user only sees the account creation screen. */
  termsAccepted: true,
  deleteAccountError: false,
};
type UserState = typeof initialState;

const setField = createFieldSetter<UserState>();

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<Partial<UserState>>) => ({ ...state, ...payload }),
    setLocale: setField('locale'),
    setMainCurrency: setField('mainCurrency'),
    setSecondaryCurrency: setField('secondaryCurrency'),
    setScarcity: setField('scarcity'),
    setTermsAccepted: setField('termsAccepted'),
    setUserManager: setField('manager'),
    setLastManagerUpdateTime: setField('lastManagerUpdateTime'),
    setDeleteAccountError: setField('deleteAccountError'),
  },
  extraReducers: (builder) => {
    builder
      .addCase(verifyEmailAddress.fulfilled, (state, { payload }) => {
        state.emailAddress = payload.email;
      })
      // The scarcity of the last player search becomes the user's favorite scarcity, but isn't saved on the server.
      .addCase(getPlayersForPlayerFinder.fulfilled, (state, { payload }) => {
        state.scarcity = payload[0]?.floorPrice?.[CardSeasonTypes.All]?.Scarcity || state.scarcity;
      });
  },
});

export const {
  setUser,
  setLocale,
  setMainCurrency,
  setSecondaryCurrency,
  setScarcity,
  setTermsAccepted,
  setUserManager,
  setLastManagerUpdateTime,
  setDeleteAccountError,
} = userSlice.actions;
registerUserChanges(setScarcity);
