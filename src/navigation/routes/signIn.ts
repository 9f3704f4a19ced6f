import type { Routes } from '@/navigation/route';

/** While nobody is signed in. */
export const signIn: Routes = {
  Login: { screen: () => require('@/screens/user/LoginScreen').LoginScreen },
};

/** For a manager who has not accepted the terms yet. */
export const accountCreation: Routes = {
  AccountCreation: { screen: () => require('@/screens/user/AccountCreation').AccountCreation },
};
