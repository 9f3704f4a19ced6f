import type { RootState } from '@/store/store';

export const selectLoginUrl = (state: RootState) => state.auth.loginUrl;
export const selectIsVerifyingAccount = (state: RootState) => state.auth.isVerifyingAccount;
export const selectLoginErrorMessage = (state: RootState) => state.auth.errorMessage;
export const selectIsWrongAccount = (state: RootState) => state.auth.isWrongAccount;
export const selectIsUnlinkedAccount = (state: RootState) => state.auth.isUnlinkedAccount;
/**
 * The email address entered while creating an account. For the signed-in user's address, use `selectUserEmailAddress`.
 */
export const selectEmailAddress = (state: RootState) => state.auth.emailAddress;
export const selectTermsAcceptedTemporary = (state: RootState) => state.auth.termsAcceptedTemporary;
export const selectAccountValidationError = (state: RootState) => state.auth.accountValidationError;
