import { createSlice } from '@reduxjs/toolkit';
import { createFieldSetter } from '@/store/createFieldSetter';

const initialState = {
  /** URL of Vexalo's sign-in page. Empty until it has been fetched. */
  loginUrl: '',
  /** Whether to show the waiting screen during a sign-in. */
  isVerifyingAccount: false,
  /** Why the last sign-in failed, unless one of the flags below is set. */
  errorMessage: '',
  /** Whether a sign-in with a password failed, for example because the password is wrong. */
  isWrongAccount: false,
  /** Whether the account isn't linked to Vexalo. */
  isUnlinkedAccount: false,

  // State of the account creation screen.
  emailAddress: '',
  termsAcceptedTemporary: false,
  accountValidationError: false,
};

const setField = createFieldSetter<typeof initialState>();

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
