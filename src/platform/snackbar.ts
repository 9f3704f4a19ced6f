export interface SnackbarRequest {
  /** Translated text. Nothing is shown if it is empty. */
  text: string;
  undoAction?: () => void;
  /** Uses the dark theme even if the app's theme is light. */
  forceDark?: boolean;
}

type SnackbarRenderer = (request: SnackbarRequest | undefined) => void;
let renderSnackbar: SnackbarRenderer | undefined;
let lastRequest: SnackbarRequest | undefined;
let shownAt = 0;
const MIN_VISIBLE_MS = 1000;

/** Sets the function that renders snackbars. Returns a function that removes it. */
export const setSnackbarRenderer = (render: SnackbarRenderer) => {
  renderSnackbar = render;
  return () => {
    if (renderSnackbar === render) renderSnackbar = undefined;
  };
};

export const showSnackbar = (request: SnackbarRequest) => {
  if (!request.text) return;
  lastRequest = request;
  shownAt = Date.now();
  renderSnackbar?.(request);
};

/** Hides the snackbar with this text if it is still the latest one, but not before it has been visible for a second. */
export const hideSnackbar = (text: string) => {
  const request = lastRequest;
  if (request?.text !== text) return;
  const hide = () => lastRequest === request && renderSnackbar?.(undefined);
  setTimeout(hide, shownAt + MIN_VISIBLE_MS - Date.now());
};
