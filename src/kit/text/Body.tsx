import { createTextComponent } from './kitText';

/** Body text, subtitles and notes below form fields. */
export const Body = createTextComponent('interMedium', { small: 'xs', medium: 's', large: 'm' });
