import { kitText } from './kitText';

/** The titles of sheets and sections. */
export const Title = kitText('poppinsSemiBold', { small: 'm', medium: 'xl', large: 'xxl' });
