/** There is no browser history on native. */
export const syncBrowserHistory = () => {};

/** URL path at which the app was opened in the browser. Always `undefined` on native. */
export const initialPath: string | undefined = undefined;
