import { showSnackbar } from '@/platform/snackbar';

/** Shows a short notice at the bottom of the screen, with "undo" where there is something to undo. */
export const useBottomSnackbar = () => showSnackbar;
