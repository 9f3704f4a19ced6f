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

/** Shows once what an operation has put into the store for it. */
export const useSnackbar = () => {
  const dispatch = useAppDispatch();
  const display = useBottomSnackbar();
  const text = useAppSelector(selectSnackbarMessage);
  const forceDark = useAppSelector(selectSnackbarForceDarkMode);
  const requestId = useAppSelector(selectUndoDeleteAllPriceAlertsRequestId);
  useEffect(() => {
    if (!text) return;
    const undoAction = requestId ? () => void dispatch(cancelDeleteAllPriceAlerts({ requestId })) : undefined;
    display({ text, forceDark, undoAction });
    dispatch(setSnackbar({ message: '', forceDark: false }));
    if (requestId) dispatch(setUndoDeleteAllPriceAlertsRequestId(''));
  }, [dispatch, display, forceDark, requestId, text]);
};
