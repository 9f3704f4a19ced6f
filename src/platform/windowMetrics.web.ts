const rootElement = globalThis.document?.documentElement;

/** Size of the page when the app started. Defaults to the size of a common phone if there is no page. */
export const windowMetrics = {
  width: rootElement?.clientWidth ?? 390,
  height: rootElement?.clientHeight ?? 844,
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const { width, height, insets } = windowMetrics;
/** Initial metrics for `SafeAreaProvider`, which would otherwise render nothing until it has measured the page. */
export const initialSafeAreaMetrics = { frame: { x: 0, y: 0, width, height }, insets };
