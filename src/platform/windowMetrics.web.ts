const page = globalThis.document?.documentElement;

/** The page as the app found it when it started; a usual phone where there is none. */
export const windowMetrics = {
  width: page?.clientWidth ?? 390,
  height: page?.clientHeight ?? 844,
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
