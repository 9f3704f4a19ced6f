import { createTextComponent } from './kitText';

/** Titles of bottom sheets and sections. */
export const Title = createTextComponent('poppinsSemiBold', { small: 'm', medium: 'xl', large: 'xxl' });
