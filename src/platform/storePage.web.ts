/** Empty, because the web version isn't in a store. */
export const STORE_LINK = '';
export const askInAppReview = async () => {};
