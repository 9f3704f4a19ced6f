import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import type { Locales } from '@/constants/locales';
import { TradableUppercaseScarcities } from '@/constants/scarcities';
import type { ManagerEntry } from '@/records/user';
import { getPlayersForPlayerFinder } from '@/store/scouting/operationTypes';
import { setterOf } from '@/store/setterOf';
import { verifyEmailAddress } from './operationTypes';

const initialState = {
  isConnected: false,
  username: '',
  emailAddress: '',
  vexaloId: '',
  /** How requests name the manager. */
  vexaloSlug: '',
  manager: null as ManagerEntry | null,
  lastManagerUpdateTime: '',
  /** Empty until the language of the phone or of the account is known. */
  locale: '' as Locales | '',
  mainCurrency: Currencies.eth as Currencies,
  secondaryCurrency: null as Currencies | null,
  /** The favourite one. */
  scarcity: TradableUppercaseScarcities.Limited as TradableUppercaseScarcities,
  /** While it is false for a connected manager, he sees the account creation alone. */
  termsAccepted: true,
  deleteAccountError: false,
};
type UserState = typeof initialState;

const set = setterOf<UserState>();

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser: (state, { payload }: PayloadAction<Partial<UserState>>) => ({ ...state, ...payload }),
    setLocale: set('locale'),
    setMainCurrency: set('mainCurrency'),
    setSecondaryCurrency: set('secondaryCurrency'),
    setScarcity: set('scarcity'),
    setTermsAccepted: set('termsAccepted'),
    setUserManager: set('manager'),
    setLastManagerUpdateTime: set('lastManagerUpdateTime'),
    setDeleteAccountError: set('deleteAccountError'),
  },
  extraReducers: (listen) => {
    listen
      .addCase(verifyEmailAddress.fulfilled, (state, { payload }) => {
        state.emailAddress = payload.email;
      })
      // Whoever searches for players of one scarcity sees it first from then on. The server is not told.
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
