import { createContext, useContext, useId, useLayoutEffect } from 'react';

/** Knows which card pictures below it are still on their way. */
export class AwaitedImages {
  private readonly loading = new Set<string>();
  private tell?: () => void;

  add(id: string) {
    this.loading.add(id);
  }
  remove(id: string) {
    this.loading.delete(id);
    if (!this.loading.size) this.tell?.();
  }
  /** Those that can't be loaded count as well. */
  allThere(limit: number) {
    return new Promise<void>((resolve) => {
      if (!this.loading.size) return resolve();
      this.tell = resolve;
      setTimeout(resolve, limit);
    });
  }
}
export const AwaitedImagesContext = createContext<AwaitedImages | undefined>(undefined);

/** Gives what an image is to call when it has loaded, or has failed. */
export const useAwaitedImage = () => {
  const id = useId();
  const images = useContext(AwaitedImagesContext);
  useLayoutEffect(() => {
    images?.add(id);
    return () => images?.remove(id);
  }, [id, images]);
  return images && (() => images.remove(id));
};
