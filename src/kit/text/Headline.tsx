import { kitText } from './kitText';

/** Large figures, such as a card's price or a live score. */
export const Headline = kitText('interMedium', { small: 'xxxl', medium: '4xl', large: '5xl' });
