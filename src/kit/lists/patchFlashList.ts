import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const EMPTY_LAYOUT = { x: 0, y: 0, width: 0, height: 0 };

/*
 * Makes FlashList use an empty layout for rows that have been removed. It measures its rows and determines which are
 * visible shortly after rendering them. For a removed row, it would throw an error that no error boundary can catch,
 * which would crash the app on iOS and Android.
 */
RecyclerViewManager.prototype.getLayout = function getLayout(index) {
  return this.tryGetLayout(index) ?? EMPTY_LAYOUT;
};
