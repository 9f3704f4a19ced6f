import { kitText } from './kitText';

/** The largest texts: the app's name, a jersey number. */
export const Display = kitText('poppinsBold', { small: '6xl', medium: '7xl', large: '8xl' });
