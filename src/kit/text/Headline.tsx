import { createTextComponent } from './kitText';

/** Large values, such as a card's price or a live score. */
export const Headline = createTextComponent('interMedium', { small: 'xxxl', medium: '4xl', large: '5xl' });
