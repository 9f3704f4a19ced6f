/** No store holds the page that runs in a browser. */
export const STORE_LINK = '';
export const askInAppReview = async () => {};
