const page = globalThis.document?.documentElement;

/** The page as the app found it when it started; a usual phone where there is none. */
export const windowMetrics = {
  width: page?.clientWidth ?? 390,
  height: page?.clientHeight ?? 844,
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const { width, height, insets } = windowMetrics;
/** Known at once: whoever measured it first would draw nothing until then. */
export const safeArea = { frame: { x: 0, y: 0, width, height }, insets };
