import type { Routes } from '@/navigation/route';

/** Screens for users who aren't signed in. */
export const signIn: Routes = {
  Login: { screen: () => require('./LoginScreen').LoginScreen },
  LoginFailedModal: { as: 'notice', screen: () => require('./LoginFailedModal').LoginFailedModal },
  AccountExpiredModal: {
    as: 'notice',
    screen: () => require('./AccountExpiredModal').AccountExpiredModal,
  },
  LoginModal: { as: 'modal', screen: () => require('./LoginModal').LoginModal },
  ForgotPasswordModal: {
    as: 'modal',
    screen: () => require('./ForgotPasswordModal').ForgotPasswordModal,
  },
};

/** Screen for users who haven't accepted the terms yet. */
export const accountCreation: Routes = {
  AccountCreation: { screen: () => require('./AccountCreation').AccountCreation },
};
