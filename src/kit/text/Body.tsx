import { kitText } from './kitText';

/** Running text, subtitles and the notes under form fields. */
export const Body = kitText('interMedium', { small: 'xs', medium: 's', large: 'm' });
