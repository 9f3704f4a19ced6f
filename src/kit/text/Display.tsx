import { createTextComponent } from './kitText';

/** Very large text, such as the app's name or a jersey number. */
export const Display = createTextComponent('poppinsBold', { small: '6xl', medium: '7xl', large: '8xl' });
