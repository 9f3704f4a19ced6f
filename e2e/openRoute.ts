import type { Page } from '@playwright/test';

/** Opens a route directly, through the `navigation` prop of a mounted screen. */
export const openRoute = (page: Page, name: string, params: object) =>
  page.evaluate(
    ([name, params]) => {
      interface Fiber {
        memoizedProps?: { navigation?: { navigate?: (name: string, params: object) => void } };
        child?: Fiber;
        sibling?: Fiber;
      }
      const root = Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__react'));
      // React keeps two trees. Only the current one is searched, because the other one may still contain closed
      // screens.
      const { stateNode } = (root?.[1] ?? {}) as { stateNode?: { current: Fiber } };
      const fibers = [stateNode?.current];
      while (fibers.length) {
        const fiber = fibers.pop();
        const navigation = fiber?.memoizedProps?.navigation;
        if (navigation?.navigate) return navigation.navigate(name, params);
        if (fiber) fibers.push(fiber.sibling, fiber.child);
      }
    },
    [name, params] as const,
  );
