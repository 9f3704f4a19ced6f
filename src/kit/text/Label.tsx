import { kitText } from './kitText';

/** Button titles, tags and short labels. */
export const Label = kitText('interSemiBold', { extraSmall: 'xxxs', small: 'xxs', medium: 'xs', large: 's' });
