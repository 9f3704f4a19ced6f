import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

/*
 * The library measures rows, and looks which of them show, a moment after it has drawn them. For those that are gone by then
 * it throws an error that no net can catch: on a phone, the end of the app. Here they lie nowhere.
 */
RecyclerViewManager.prototype.getLayout = function getLayout(index) {
  return this.tryGetLayout(index) ?? NOWHERE;
};
