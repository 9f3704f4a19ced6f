import {
  type ScrollEventHandlerCallbackType,
  type ScrollEventsHandlersHookType,
  useScrollEventsHandlersDefault,
} from '@gorhom/bottom-sheet';

const ignoreNested =
  (handler?: ScrollEventHandlerCallbackType): ScrollEventHandlerCallbackType<{ isHandling?: boolean }> =>
  (event, context) => {
    'worklet';
    if (context.isHandling) return;
    context.isHandling = true;
    handler?.(event, context as never);
    context.isHandling = false;
  };

/**
 * `scrollEventsHandlersHook` for a sheet's scroll views. While the sheet isn't fully open, the library answers each
 * scroll event by scrolling back. On iOS, this sends the next event immediately. The two positions can differ by a
 * fraction of a pixel forever, which would crash the app. That's why events caused by scrolling back are ignored.
 */
export const useLockedScrollEvents: ScrollEventsHandlersHookType = (scrollView, contentOffsetY) => {
  const { handleOnScroll, handleOnBeginDrag, handleOnEndDrag, handleOnMomentumEnd } = useScrollEventsHandlersDefault(
    scrollView,
    contentOffsetY,
  );
  return {
    handleOnScroll: ignoreNested(handleOnScroll),
    handleOnBeginDrag: ignoreNested(handleOnBeginDrag),
    handleOnEndDrag: ignoreNested(handleOnEndDrag),
    handleOnMomentumEnd: ignoreNested(handleOnMomentumEnd),
  };
};
