import { createSlice } from '@reduxjs/toolkit';
import { createSetter } from '@/store/createSetter';

const initialState = {
  /** URL of Vexalo's sign-in page. Empty until it has been fetched. */
  loginUrl: '',
  /** Whether a sign-in is in progress. */
  isVerifyingAccount: false,
  /** Why the last sign-in failed. Rejected credentials set `isWrongAccount` instead. */
  errorMessage: '',
  /** Whether the username and password were rejected. */
  isWrongAccount: false,
  /** Whether the account isn't linked to Vexalo. */
  isUnlinkedAccount: false,

  // State of the account creation screen.
  emailAddress: '',
  termsAcceptedTemporary: false,
  accountValidationError: false,
};

const setField = createSetter<typeof initialState>();

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setLoginUrl: setField('loginUrl'),
    setIsVerifyingAccount: setField('isVerifyingAccount'),
    setLoginErrorMessage: setField('errorMessage'),
    setIsWrongAccount: setField('isWrongAccount'),
    setIsUnlinkedAccount: setField('isUnlinkedAccount'),
    setEmailAddress: setField('emailAddress'),
    setTermsAcceptedTemporary: setField('termsAcceptedTemporary'),
    setAccountValidationError: setField('accountValidationError'),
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
