import { showSnackbar } from '@/platform/snackbar';

/** Returns a function that shows a snackbar, with an undo button if there is an `undoAction`. */
export const useBottomSnackbar = () => showSnackbar;
