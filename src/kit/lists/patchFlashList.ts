import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const EMPTY_LAYOUT = { x: 0, y: 0, width: 0, height: 0 };

/*
 * FlashList measures its rows and determines which are visible shortly after rendering them. If a row has been removed
 * by then, it throws an error that no error boundary can catch, which would crash the app on iOS and Android. This
 * returns an empty layout instead.
 */
RecyclerViewManager.prototype.getLayout = function getLayout(index) {
  return this.tryGetLayout(index) ?? EMPTY_LAYOUT;
};
