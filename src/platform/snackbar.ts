export interface SnackbarRequest {
  /** In the manager's language; nothing shows without it. */
  text: string;
  undoAction?: () => void;
  /** Dark in both themes. */
  forceDark?: boolean;
}

type Draw = (request: SnackbarRequest | undefined) => void;
let show: Draw | undefined;
let last: SnackbarRequest | undefined;
let shownAt = 0;
/** In milliseconds. */
const TIME_TO_READ = 1000;

/** The one place that draws snackbars says how; the function that it gets back ends that. */
export const hostSnackbar = (draw: Draw) => {
  show = draw;
  return () => {
    if (show === draw) show = undefined;
  };
};

export const showSnackbar = (request: SnackbarRequest) => {
  if (!request.text) return;
  last = request;
  shownAt = Date.now();
  show?.(request);
};

/** Takes a notice away that no longer holds, if it is the one on show, as soon as it could be read. */
export const withdrawSnackbar = (text: string) => {
  const notice = last;
  if (notice?.text !== text) return;
  const withdraw = () => last === notice && show?.(undefined);
  setTimeout(withdraw, shownAt + TIME_TO_READ - Date.now());
};
