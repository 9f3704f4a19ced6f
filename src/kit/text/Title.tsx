import { createTextComponent } from './kitText';

/** Titles, and other prominent text such as names and scores. */
export const Title = createTextComponent('poppinsSemiBold', { small: 'm', medium: 'xl', large: 'xxl' });
