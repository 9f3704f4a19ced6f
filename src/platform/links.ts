import { createURL } from 'expo-linking';

/** What the links into this build of the app begin with. */
export const baseAppUrl = createURL('');
