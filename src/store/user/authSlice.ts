import { createSlice } from '@reduxjs/toolkit';
import { setterOf } from '@/store/setterOf';

const initialState = {
  /** The page on which the outside game signs managers in. Empty until it is known. */
  loginUrl: '',
  /** A sign-in is on its way. */
  isVerifyingAccount: false,
  /** Why the last sign-in through the outside game failed. */
  errorMessage: '',
  /** A user name and password were refused. */
  isWrongAccount: false,
  /** The account is not linked to the outside game. */
  isUnlinkedAccount: false,

  // The account creation, while it is filled in.
  emailAddress: '',
  termsAcceptedTemporary: false,
  accountValidationError: false,
};

const set = setterOf<typeof initialState>();

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setLoginUrl: set('loginUrl'),
    setIsVerifyingAccount: set('isVerifyingAccount'),
    setLoginErrorMessage: set('errorMessage'),
    setIsWrongAccount: set('isWrongAccount'),
    setIsUnlinkedAccount: set('isUnlinkedAccount'),
    setEmailAddress: set('emailAddress'),
    setTermsAcceptedTemporary: set('termsAcceptedTemporary'),
    setAccountValidationError: set('accountValidationError'),
  },
});

export const {
  setLoginUrl,
  setIsVerifyingAccount,
  setLoginErrorMessage,
  setIsWrongAccount,
  setIsUnlinkedAccount,
  setEmailAddress,
  setTermsAcceptedTemporary,
  setAccountValidationError,
} = authSlice.actions;
