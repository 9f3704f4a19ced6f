export interface SnackbarRequest {
  /** In the manager's language; nothing shows without it. */
  text: string;
  undoAction?: () => void;
  /** Dark in both themes. */
  forceDark?: boolean;
}

type Draw = (request: SnackbarRequest | undefined) => void;
let show: Draw | undefined;
let lastText = '';

/** The one place that draws snackbars says how; the function that it gets back ends that. */
export const hostSnackbar = (draw: Draw) => {
  show = draw;
  return () => {
    if (show === draw) show = undefined;
  };
};

export const showSnackbar = (request: SnackbarRequest) => {
  if (!request.text) return;
  lastText = request.text;
  show?.(request);
};

/** Takes a notice away that no longer holds, if it is the one on show. */
export const withdrawSnackbar = (text: string) => {
  if (lastText === text) show?.(undefined);
};
