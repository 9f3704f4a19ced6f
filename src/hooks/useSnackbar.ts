import { useEffect } from 'react';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { cancelDeleteAllPriceAlerts } from '@/store/priceAlerts/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  selectSnackbarForceDarkMode,
  selectSnackbarMessage,
  selectUndoDeleteAllPriceAlertsRequestId,
} from '@/store/utils/selectors';
import { setSnackbar, setUndoDeleteAllPriceAlertsRequestId } from '@/store/utils/utilsSlice';

/** Shows snackbar messages from the store, then clears them so that each is shown only once. */
export const useSnackbar = () => {
  const dispatch = useAppDispatch();
  const showSnackbar = useBottomSnackbar();
  const text = useAppSelector(selectSnackbarMessage);
  const forceDark = useAppSelector(selectSnackbarForceDarkMode);
  const requestId = useAppSelector(selectUndoDeleteAllPriceAlertsRequestId);
  useEffect(() => {
    if (!text) return;
    const undoAction = requestId ? () => void dispatch(cancelDeleteAllPriceAlerts({ requestId })) : undefined;
    showSnackbar({ text, forceDark, undoAction });
    dispatch(setSnackbar({ message: '', forceDark: false }));
    if (requestId) dispatch(setUndoDeleteAllPriceAlertsRequestId(''));
  }, [dispatch, showSnackbar, forceDark, requestId, text]);
};
