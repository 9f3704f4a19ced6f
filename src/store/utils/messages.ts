import { getSessionId } from '@/api/session';
import { type TextKey, t } from '@/i18n/translate';
import { hideSnackbar } from '@/platform/snackbar';
import type { AppThunk } from '@/store/store';
import { setSnackbar } from './utilsSlice';

/** Shows a message at the bottom of the screen for a short time. */
export const showMessage = (textKey: TextKey) => setSnackbar({ message: t(textKey), forceDark: false });

/**
 * Hides an earlier "Save failed" message when the user makes another change, so that it doesn't seem to refer to the
 * new one.
 */
export const hideSaveError = () => hideSnackbar(t('errors.saveFailed'));

/**
 * Shows a "Save failed" message, unless the user has signed out in the meantime. `sessionId` is the session in which the
 * change was sent.
 */
export const showSaveError =
  (sessionId: number): AppThunk<void> =>
  (dispatch) => {
    if (sessionId === getSessionId()) dispatch(showMessage('errors.saveFailed'));
  };
