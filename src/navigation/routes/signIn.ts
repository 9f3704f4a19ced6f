import type { Routes } from '@/navigation/route';

/** While nobody is signed in. */
export const signIn: Routes = {
  Login: { screen: () => require('@/screens/user/LoginScreen').LoginScreen },
  LoginFailedModal: { as: 'notice', screen: () => require('@/modals/user/LoginFailedModal').LoginFailedModal },
  AccountExpiredModal: {
    as: 'notice',
    screen: () => require('@/modals/user/AccountExpiredModal').AccountExpiredModal,
  },
  LoginModal: { as: 'modal', screen: () => require('@/modals/user/LoginModal').LoginModal },
  ForgotPasswordModal: {
    as: 'modal',
    screen: () => require('@/modals/user/ForgotPasswordModal').ForgotPasswordModal,
  },
};

/** For a manager who has not accepted the terms yet. */
export const accountCreation: Routes = {
  AccountCreation: { screen: () => require('@/screens/user/AccountCreation').AccountCreation },
};
