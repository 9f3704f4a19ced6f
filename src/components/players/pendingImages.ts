import { createContext, useContext, useId, useLayoutEffect } from 'react';

/** Tracks which images are still loading, so that a view is only captured once it is complete. */
export class PendingImages {
  private readonly loading = new Set<string>();
  private notifyAllLoaded?: () => void;

  add(id: string) {
    this.loading.add(id);
  }
  remove(id: string) {
    this.loading.delete(id);
    if (!this.loading.size) this.notifyAllLoaded?.();
  }
  /** Resolves when all images have loaded or failed, at the latest after `timeoutMs`. */
  waitForAll(timeoutMs: number) {
    return new Promise<void>((resolve) => {
      if (!this.loading.size) return resolve();
      this.notifyAllLoaded = resolve;
      setTimeout(resolve, timeoutMs);
    });
  }
}
export const PendingImagesContext = createContext<PendingImages | undefined>(undefined);

/**
 * Marks an image as loading. Returns a function that the image must call when it has loaded or failed. Only has an
 * effect inside of a `PendingImagesContext`.
 */
export const usePendingImage = () => {
  const id = useId();
  const pendingImages = useContext(PendingImagesContext);
  useLayoutEffect(() => {
    pendingImages?.add(id);
    return () => pendingImages?.remove(id);
  }, [id, pendingImages]);
  return pendingImages && (() => pendingImages.remove(id));
};
