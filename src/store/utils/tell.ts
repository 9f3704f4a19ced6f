import { type TextKey, write } from '@/i18n/translate';
import { withdrawSnackbar } from '@/platform/snackbar';
import type { PlainOperation } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';
import { setSnackbar } from './utilsSlice';

/** Shows a text for a moment, at the foot of whatever screen is open. */
export const tell = (text: TextKey) => setSnackbar({ message: write(text), forceDark: false });

/** For a change that begins: "Save failed" from before would seem to speak of it. */
export const withdrawRefusal = () => withdrawSnackbar(write('errors.saveFailed'));

/** Says that a change was not saved, unless the manager has signed out since. */
export const tellRefusal = (): PlainOperation<void> => (dispatch, getState) => {
  if (selectIsConnected(getState())) dispatch(tell('errors.saveFailed'));
};
