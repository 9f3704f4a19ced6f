import { translate, type TextKey } from '@/i18n/translate';
import { upperFirst } from '@/utils/upperFirst';
import { setSnackbar } from './utilsSlice';

/** Shows a text for a moment, at the foot of whatever screen is open. */
export const tell = (text: TextKey) => setSnackbar({ message: upperFirst(translate(text)), forceDark: false });
