export interface SnackbarRequest {
  /** In the manager's language; nothing shows without it. */
  text: string;
  undoAction?: () => void;
  /** Dark in both themes. */
  forceDark?: boolean;
}

let show: ((request: SnackbarRequest) => void) | undefined;

/** The one place that draws snackbars says how; the function that it gets back ends that. */
export const hostSnackbar = (draw: (request: SnackbarRequest) => void) => {
  show = draw;
  return () => {
    if (show === draw) show = undefined;
  };
};

export const showSnackbar = (request: SnackbarRequest) => {
  if (request.text) show?.(request);
};
